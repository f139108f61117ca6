/*
 * Shows the summaries of an order, for a new purchase and for a change of plan. A full summary
 * with consistent prices feeds the PlanSummary cards, and an empty one the others. Details of the
 * order itself, such as the address, go into the BuyContext. The model and the component are both
 * called PlanSummary, so the model is imported as Summary.
 */
import { Address, Campaign, PlanSummary as Summary } from '../../../models/SDKModels';
import { BuyContext } from '../../../stores/buy/BuyContext';
import { Card } from '../../../ui/cards/Card';
import { PlanSummary } from '../../../ui/cards/plan/PlanSummary';
import { PlanSummaryList } from '../../../ui/cards/plan/PlanSummaryList';
import { PlanSummeryChangePlan } from '../../../ui/cards/plan/PlanSummeryChangePlan';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { OnPage } from './OnPage';
import { Specimen } from './Specimen';

/**
 * Half of the plan's 40 is the 20 in its discountedPrice; nothing here computes it, so keep the
 * two in step.
 */
const half = { campaignId: 101, title: 'Half price', benefits: [{ key: 'PERCENTAGE', value: '50' }] };
const plan = {
  id: 1,
  name: '50GB',
  type: 'PLAN',
  price: 40,
  discountedPrice: 20,
  campaigns: [half],
  appUserData: { productSummary: { dataSpeedDescription: 'Speeds of up to 100Mbps' } },
};
/**
 * Its two prices are equal: the offer covers the plan and leaves the add-on at 5.
 */
const calls = {
  id: 10,
  name: 'International calls & text',
  type: 'ADDON',
  price: 5,
  discountedPrice: 5,
  appUserData: { iconRef: 'sphere', textOverseas: 'To 35 countries' },
};
/**
 * The amounts follow from the products: 40 + 5 = 45 before the offer, 20 + 5 = 25 after it, and 25
 * - 2.5 from the balance leaves 22.5 to pay.
 */
const summary = Summary.Construct({
  purchasedProducts: [calls, plan],
  finalPayment: {
    originalAmount: 45,
    discountedAmount: 25,
    mainBalanceAmount: 2.5,
    totalAmount: 22.5,
    promotionalText: ['Half price', 'Then <b>$45</b> each month'],
  },
});
/**
 * A summary object without a purchase, so the components still receive data rather than null.
 */
const none = Summary.ConstructEmpty();

const order = {
  useNewNumber: true,
  deliveryAddress: Address.Construct({ formattedAddress: 'Unit 4, 12 Harbour Street, Sydney NSW 2000' }),
};

export function SummariesSection() {
  // No summary takes the address or the choice of a new number as a prop, so the order is put into
  // the store.
  useOnOpen(() => BuyContext.getState().setOnboardingDetails(order));
  return (
    <OnPage>
      <Specimen label="PlanSummary: an eSIM, an add-on that can go, a promotion applied, the total">
        <PlanSummary
          data={summary}
          campaign={Campaign.Construct(half)}
          eSIM
          showSimType
          showTotal
          productRemovable
          onPressRemoveProduct={() => {}}
        />
      </Specimen>
      <Specimen label="The price is on its way, a SIM from a shop">
        <PlanSummary data={summary} retailCredit={25} isLoading />
      </Specimen>
      <Specimen label="PlanSummeryChangePlan">
        <PlanSummeryChangePlan data={none} showTotal />
      </Specimen>
      <Specimen label="PlanSummaryList with details: a SIM card, an eSIM">
        <Card>
          <PlanSummaryList data={none} showSimType showDetails showNumber={false} showPromoCode={false} />
        </Card>
        <Card>
          <PlanSummaryList data={none} eSIM showSimType showDetails showNumber={false} showPromoCode={false} />
        </Card>
      </Specimen>
    </OnPage>
  );
}
