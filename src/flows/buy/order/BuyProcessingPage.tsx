/*
 * Sends the order while a processing page is shown, then turns the result into one of three
 * outcomes. A placed order leads to the home tabs or to correcting the e-mail address, a refused
 * one back to the summary, and one without an answer to a question about what became of it. The
 * stores are read through getState at the moment of use, so the page does not render again when
 * they change.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { waitedForConnection } from '../../../client/untilConnected';
import { Failure } from '../../../models/SDKModels';
import * as errorReporter from '../../../native/errorReporter';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { timeToComplete } from '../../../stores/analytics/timeToComplete';
import { BuyContext } from '../../../stores/buy/BuyContext';
import type { PlacedOrder } from '../../../stores/buy/placeOrder';
import { DashboardContext } from '../../../stores/dashboard/DashboardContext';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { placed, processing, refused, unknown } from './outcomes';

const form = FormsNamesEnum.APP_BUY;
/**
 * Written over the stored card and payment after a refusal. The summary page opens this one only
 * when there is a nonce, so the customer must choose a payment again.
 */
const noPayment = {
  creditCardDetails: { last4Digits: '', expiry: '' },
  paymentDetails: { token: '', nonce: '', deviceData: '{}' },
};

/** Places the order, once, and says how it went. */
export function BuyProcessingPage() {
  const navigation = useAppNavigation();

  // Loads the activation store first and the dashboard only if that succeeds. After a failure it
  // starts over if waitedForConnection says it had to wait; otherwise the error page opens.
  async function openAccount(): Promise<void> {
    const result = await ActivateContext.getState().hydrate();
    if (result.isOk()) await DashboardContext.getState().hydrate();
    else if (await waitedForConnection()) return openAccount();
    // A retry returns above, so only the last attempt gets here. The customer may have left during
    // the loading, in which case nothing opens.
    if (await isStillOn(navigation)) navigation.navigate(result.isOk() ? 'HomeBottomTabNavigator' : 'ErrorModalPage');
  }

  function welcome({ order, maxDate }: PlacedOrder) {
    const { logFormStep } = AnalyticsContext.getState();
    logFormStep(form, "You're all set", { plan_name: order.plan.name });
    Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, {
      form_name: form,
      ...timeToComplete(),
      phone_number_choice: order.keepCurrentNumber ? 'KeepNumber' : 'NewNumber',
      simcard_type: order.simType,
    });
    // The form is read afresh, after the success action has been triggered, and not taken from the
    // constant used above.
    logFormStep(AnalyticsContext.getState().currentForm, 'BuySuccessPage');
    return {
      ...placed(order, maxDate),
      onPrimaryAction: openAccount,
      onSecondaryAction: () => navigation.navigate('BuyEmailUpdatePage'),
    };
  }

  function goBack() {
    navigation.navigate('BuySummaryPage');
    BuyContext.setState({ errorOnboarding: null }); // a link may have waited until it was read
  }

  /** `again`: the order got no answer, and the customer asks what became of it. It is not sent twice. */
  async function placeOrder(again: () => void, isRepeated: boolean) {
    const { onboard, checkOrder, onboardingDetails, setOnboardingDetails, refreshPlanSummary } = BuyContext.getState();
    // A repeat asks about the order and never calls onboard, which keeps it from being placed
    // twice. An exception is reported and becomes a Failure without details, so it ends as an
    // unknown outcome, not as a refusal.
    const result = await block(() => (isRepeated ? checkOrder() : onboard(onboardingDetails)), 2000).catch((error) => {
      errorReporter.captureException(error);
      return Failure();
    });
    if (result.isOk()) return welcome(result.getSuccess());
    const error = result.getFailure();
    // No error means no verdict on the order. The payment details must stay untouched here, since
    // the order may have gone through.
    if (!error) return { ...unknown, onPrimaryAction: again };
    AnalyticsContext.getState().logFormStep(form, 'Error', { plan_name: onboardingDetails.plan.name });
    setOnboardingDetails(noPayment); // a card's one-time text is spent
    void refreshPlanSummary(); // drops a promo code that has ended: no order goes through with it
    return { ...refused(error), onPrimaryAction: goBack };
  }

  return <ProcessingPage testID="buy-processing" iconTheme="salmon" {...processing} work={placeOrder} />;
}
