/*
 * Lets the customer choose when the IDD add-on starts, shows what that costs, and hands the choice
 * to the processing page. The outer page guards the sale and owns the chosen start; IDDOffer
 * inside it reads the store, fetches two prices and draws everything from them. One price is for
 * the add-on alone, the other for the products that renew. totalsOf turns both into the lines and
 * the total for the chosen start. Nothing is bought here: confirming only reports and navigates.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillDated } from '../../../models/formatters/fillDated';
import { fillText } from '../../../models/formatters/fillText';
import { getDaysLeft } from '../../../models/formatters/getDaysLeft';
import { formatPrice, getFormattedAmount } from '../../../models/formatters/money';
import { PlanStateEnum } from '../../../models/SDKModels';
import { cartItem } from '../../../stores/buy/reports';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { CardWithImage } from '../../../ui/cards/CardWithImage';
import { Checkbox } from '../../../ui/fields/Checkbox';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { InclusionRows } from '../purchase/InclusionRows';
import { PurchaseClosing } from '../purchase/PurchaseClosing';
import type { ServiceState } from '../purchase/PurchasePage';
import {
  bothPrices,
  useMyServicePurchaseSummaryDataProvider,
  usePurchaseSummaryDataProvider,
} from '../purchase/prices';
import { SummaryPage } from '../purchase/SummaryPage';
import { TotalCard } from '../purchase/TotalCard';
import { useSaleCheck } from '../purchase/useSaleCheck';
import { type AddOnStart, isRenewalNear, totalsOf } from './whenToStart';

/** Until the page has come in. */
const OPENING_TIME = 200;

/**
 * Says why the add-on can't be sold, or null if it can.
 */
function refusalOf({ canPurchaseIDDAddon, planState }: ServiceState) {
  if (canPurchaseIDDAddon) return null;
  const primaryButton = AppTexts.IDDPSP_ErrorModalPrimaryButton;
  // With an active plan, the reason given is that the customer has the add-on already. Every other
  // plan state, also an unknown one, is put down to the plan.
  return planState === PlanStateEnum.ACTIVE
    ? {
        title: AppTexts.IDDPSP_ErrorModalTitle_duplicate,
        subtitle: AppTexts.IDDPSP_ErrorModalSubtitle_duplicate,
        primaryButton,
      }
    : { title: AppTexts.IDDPSP_ErrorModalTitle_plan, subtitle: AppTexts.IDDPSP_ErrorModalSubtitle_plan, primaryButton };
}

/** Sells calls abroad, from now or from the next renewal on. */
export function IDDPurchaseSummaryPage() {
  useOnOpen(() => Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'IDDBuy Overview' }));
  // Uses the same canPurchaseIDDAddon flag as isForSale below, so change the two together.
  // isForSale asks for an id as well, which refusalOf doesn't explain.
  useSaleCheck(refusalOf, OPENING_TIME);
  const choice = useState<AddOnStart | null>(null); // outlasts a reload, which draws the offer anew
  return (
    <SummaryPage
      testID="idd-summary"
      charge="idd"
      isForSale={({ canPurchaseIDDAddon, availableIDDAddon }) => canPurchaseIDDAddon && availableIDDAddon.id !== null}
    >
      <IDDOffer choice={choice} />
    </SummaryPage>
  );
}

/**
 * The state pair of the page above. Its first part is null until a start has been decided, by
 * default or by the customer.
 */
type OfferProps = { choice: [AddOnStart | null, (start: AddOnStart) => void] };

function IDDOffer({ choice: [chosen, setStart] }: OfferProps) {
  const { navigateWithSlideRightTransition } = useNavigationHelper(useAppNavigation());
  const addOn = useServiceContext((service) => service.availableIDDAddon);
  // What the next renewal will bring, which is priced as a whole below.
  const scheduled = useServiceContext((service) => service.scheduledProducts);
  const serviceId = useServiceContext((service) => service.service.id);
  const renewal = useServiceContext((service) => service.nextRenewal);
  // The customer's choice wins. Otherwise a renewal in 3 days gives 'later' and one in 20 days
  // gives 'now'; without a date it is 'later', so that nothing is charged today by default.
  const start = chosen ?? (isRenewalNear(renewal) ? 'later' : 'now');
  // Suppose the page opens without a date and so with 'later'. If a date 20 days off then arrives,
  // the default alone would flip to 'now' under the customer's eyes; the stored choice prevents
  // that. Once a choice is stored, this writes the same value back.
  useOnOpen(() => setStart(start)); // decided once: the renewal's date may come late

  // For the add-on alone, which is what a start today costs.
  const addOnPrice = usePurchaseSummaryDataProvider([addOn.id]);
  // For the scheduled products of this service, which a later start is added to.
  const renewalPrice = useMyServicePurchaseSummaryDataProvider(
    scheduled.map(({ id }) => id),
    serviceId,
  );
  // Joins the two requests, so that loading or failure of either can be handled in one place
  // below.
  const price = bothPrices(addOnPrice, renewalPrice);
  // With an add-on of $5, a renewal of $40 and $2 of credit, 'now' costs $3 today and 'later' $45
  // at the renewal. The monthly sum is $45 either way.
  const { total, monthly, lines } = totalsOf(start, addOnPrice.summary, renewalPrice.summary);
  // Fills in both the renewal's date and an amount. The amount is the add-on's price unless
  // another is given, as for the monthly sum in the closing message.
  const fill = (text: string, amount = addOn.price) =>
    fillDated(text, renewal, 'd MMM', { price: getFormattedAmount(amount) });
  const isNow = start === 'now';

  // Both events carry the same cart item. The processing page gets the start and the whole add-on
  // as parameters, so it buys exactly what was shown here even if the store changes in between.
  function confirm() {
    const items = [cartItem(addOn)];
    Actioner.trigger(keyDefs.ADD_TO_CART, { items });
    Actioner.trigger(keyDefs.CHECKOUT, { items });
    navigateWithSlideRightTransition('IDDPurchaseProcessingPage', { option: start, iddAddonProduct: addOn });
  }

  // The two checkboxes act as one radio group, both drawn from isNow, so exactly one is checked.
  // The badge needs a date: without one 'later' is still the default, but no recommendation is
  // shown. If a price fails, the total disappears while the closing stays and receives the
  // failure. For a later start the closing is given the computed total, as the price of the add-on
  // alone wouldn't cover the renewal.
  return (
    <>
      <CardWithImage imageURL={addOn.imageURL} style={!addOn.imageURL && styles.withoutPicture}>
        <CardLineItem iconRef="sphere" label={addOn.name} amount={`${formatPrice(addOn.price)}/mth`} />
        <CardSeparator style={styles.separator} />
        <InclusionRows items={addOn.items} />
      </CardWithImage>
      <SectionTitle>{AppTexts.IDDPSP_OptionsTitle}</SectionTitle>
      <View role="radiogroup" aria-label={AppTexts.IDDPSP_OptionsTitle} style={styles.options}>
        <Checkbox accessibilityRole="radio" testID="idd-now" checked={isNow} onPress={() => setStart('now')}>
          {fill(AppTexts.IDDSP_NowOption)}
        </Checkbox>
        <Checkbox accessibilityRole="radio" testID="idd-later" checked={!isNow} onPress={() => setStart('later')}>
          {fill(AppTexts.IDDSP_LaterOption)}
        </Checkbox>
        {renewal && (
          <StyledText style={styles.badge}>
            {isRenewalNear(renewal) && AppTexts.IDDPSP_Recommended}
            {fillText(AppTexts.IDDPSP_Badge, { days: getDaysLeft(renewal.toLocal()) })}
          </StyledText>
        )}
      </View>
      {!price.failure && (
        <>
          <SectionTitle>
            {isNow ? AppTexts.IDDPSP_TotalSection_now : fill(AppTexts.IDDPSP_TotalSection_later)}
          </SectionTitle>
          <TotalCard testID="idd-total" isLoading={price.isLoading} lines={lines} total={total} />
        </>
      )}
      {isNow && <StyledText style={styles.note}>{fill(AppTexts.IDDPSP_NowNote)}</StyledText>}
      <PurchaseClosing
        testID="idd-footer"
        price={price}
        forcedPrice={isNow ? null : total}
        priceInfo={isNow ? AppTexts.IDDPSP_PriceInfo_now : AppTexts.IDDPSP_PriceInfo_later}
        forcedMessage={isNow ? fill(AppTexts.IDDPSP_SubmitButton_promo_later, monthly) : null}
        label={isNow ? AppTexts.IDDPSP_SubmitButton_now : AppTexts.IDDPSP_SubmitButton_later}
        onPay={confirm}
      />
    </>
  );
}

/**
 * In badge, alignSelf keeps the background as wide as its text, and the hidden overflow lets the
 * rounded corners clip it on iOS.
 */
const styles = StyleSheet.create({
  withoutPicture: { paddingTop: 10 },
  separator: { width: '80%', alignSelf: 'center' },
  options: { paddingVertical: 6, gap: 4 },
  badge: {
    ...TextStyles.smallStrong,
    alignSelf: 'flex-start',
    marginLeft: AppDimensions.HORIZONTAL_INSET_LARGE + 36,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 13,
    backgroundColor: Colors.GREEN_DARK,
    overflow: 'hidden',
  },
  note: {
    ...TextStyles.small,
    marginTop: 4,
    marginBottom: 10,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
  },
});
