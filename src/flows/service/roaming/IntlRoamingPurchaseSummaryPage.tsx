/*
 * Offers the store's available roaming booster with its inclusions and price, and passes it on to
 * the processing page once the customer confirms. Two tests on the service's state guard the sale:
 * one yields the texts for a refusal, the other tells `SummaryPage` whether there is something to
 * sell. The price is fetched for this one product, without a campaign.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { cartItem } from '../../../stores/buy/reports';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { CardWithImage } from '../../../ui/cards/CardWithImage';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { InclusionRows } from '../purchase/InclusionRows';
import { PurchaseClosing } from '../purchase/PurchaseClosing';
import type { ServiceState } from '../purchase/PurchasePage';
import { usePurchaseSummaryDataProvider } from '../purchase/prices';
import { SummaryPage } from '../purchase/SummaryPage';
import { productLines, reductionLines, TotalCard } from '../purchase/TotalCard';
import { useSaleCheck } from '../purchase/useSaleCheck';

/** Until the page has come in. */
const OPENING_TIME = 500;

/**
 * Null means that there is nothing to refuse. Otherwise these are the texts for the customer.
 */
const refusalOf = ({ canPurchaseIntlRoamingBooster }: ServiceState) =>
  canPurchaseIntlRoamingBooster
    ? null
    : {
        title: AppTexts.IRPSP_ErrorModalTitle,
        subtitle: AppTexts.IRPSP_ErrorModalSubtitle,
        primaryButton: AppTexts.IRPSP_ErrorModalPrimaryButton,
      };

/**
 * Stricter than the refusal above: a booster whose id is null isn't for sale even if the customer
 * may buy one, and in that case `refusalOf` still returns null.
 */
const isForSale = ({ canPurchaseIntlRoamingBooster, availableIntlRoamingBooster }: ServiceState) =>
  canPurchaseIntlRoamingBooster && availableIntlRoamingBooster.id !== null;

/** Sells data and calls for a journey abroad. */
export function IntlRoamingPurchaseSummaryPage() {
  useOnOpen(() => Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'RoamingBuy Overview' }));
  // Given the 500 ms that the page takes to come in, so that a refusal doesn't cut into the
  // transition.
  useSaleCheck(refusalOf, OPENING_TIME);
  return (
    <SummaryPage testID="roaming-summary" charge="roaming" isForSale={isForSale}>
      <BoosterOffer />
    </SummaryPage>
  );
}

function BoosterOffer() {
  const { navigateWithSlideRightTransition } = useNavigationHelper(useAppNavigation());
  const booster = useServiceContext((service) => service.availableIntlRoamingBooster);
  // The whole price object goes to the closing part further down; only the total section needs its
  // single fields.
  const price = usePurchaseSummaryDataProvider([booster.id]);
  const { summary, isLoading, failure } = price;

  // There is no choice to make on this page, so the cart and the checkout are reported together,
  // with the same single item, before the page changes. The booster goes along as an object,
  // because the processing page also reads its name and price for the reports.
  function confirm() {
    const items = [cartItem(booster)];
    Actioner.trigger(keyDefs.ADD_TO_CART, { items });
    Actioner.trigger(keyDefs.CHECKOUT, { items });
    navigateWithSlideRightTransition('IntlRoamingPurchaseProcessingPage', { intlRoamingBooster: booster });
  }

  // If the price fails, the section with the total is left out, heading included, while
  // `PurchaseClosing` still gets the price with its failure. The product lines come before the
  // reductions, and the total is taken from the summary, not added up here. A booster without an
  // image gets 10 units of padding at the top instead.
  return (
    <>
      <CardWithImage imageURL={booster.imageURL} style={!booster.imageURL && { paddingTop: 10 }}>
        <InclusionRows items={booster.items} />
      </CardWithImage>
      {!failure && (
        <>
          <SectionTitle>{AppTexts.IRPSP_TotalSection}</SectionTitle>
          <TotalCard
            testID="roaming-total"
            isLoading={isLoading}
            lines={[...productLines(summary), ...reductionLines(summary)]}
            total={summary.totalAmount}
          />
        </>
      )}
      <PurchaseClosing
        testID="roaming-footer"
        consent=", and authorise tarvel to debit my nominated payment method for this order."
        price={price}
        priceInfo={AppTexts.IRPSP_PriceInfo}
        hidePromotionalText
        label={AppTexts.IRPSP_SubmitButton}
        onPay={confirm}
      />
    </>
  );
}
