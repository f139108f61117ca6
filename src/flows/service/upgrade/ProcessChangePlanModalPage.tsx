/*
 * Carries out the change of plan agreed on the summary page. The purchase function takes one
 * snapshot of the service store and returns the texts and callbacks that PurchasePage works with:
 * sending the request, recognising the result, describing the closing screen and reporting to
 * analytics. The callbacks that need the plans share that snapshot, so a change that began as a
 * downgrade is treated as one to the end, even after the store has moved on.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { formatPrice } from '../../../models/formatters/money';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { timeToComplete } from '../../../stores/analytics/timeToComplete';
import { cartItem } from '../../../stores/buy/reports';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { type PurchaseOf, PurchasePage } from '../purchase/PurchasePage';
import { changedText, planChange } from './planChange';

const form = FormsNamesEnum.APP_BUY_CHANGE_PLAN;

const changePlan: PurchaseOf<'ProcessChangePlanModalPage'> = (_, { navigation }) => {
  // As they were when the customer agreed: the reload makes the new plan the current one, and the next renewal unknown.
  const {
    myPlan,
    rechargeProduct: plan,
    nextRenewal,
    setAddonNotification,
    setUpgradeNotification,
  } = ServiceContext.getState();
  const { isDowngrade, difference } = planChange(myPlan, plan);
  const { logFormStep } = AnalyticsContext.getState();
  // Used for the success and error steps; the 'Processing' step reports the plan names instead.
  const descriptions = {
    plan_name: plan.responseData.description,
    current_plan: myPlan.responseData.description,
  };
  // A downgrade names no charge, because it is only scheduled. An upgrade to plan 9 is charged as
  // "upgrade 9", matching the price key of the summary page.
  return {
    charge: isDowngrade ? null : `upgrade ${plan.id}`,
    isShownAtOnce: true,
    processing: { title: AppTexts.PCPMP_Loading_Title, subtitle: AppTexts.PCPMP_Loading_Subtitle },
    send(reference) {
      logFormStep(form, 'Processing', { plan_name: plan.name, current_plan: myPlan.name });
      // A downgrade schedules the plan by its id and leaves the reference unused. An upgrade
      // purchases a single product and passes the reference along with it.
      return isDowngrade
        ? currentClient().scheduleProducts([plan.id])
        : currentClient().purchaseProducts([{ productId: plan.id, isAtu: true }], null, reference, true);
    },
    // The two kinds of change show up in different places. A scheduled plan appears among
    // scheduledProducts while myPlan stays as it was, so testing myPlan for a downgrade would stay
    // false until the new plan takes over. An upgrade is done once myPlan itself has the new id.
    isDone: (service) =>
      isDowngrade ? service.scheduledProducts.some(({ id }) => id === plan.id) : service.myPlan.id === plan.id,
    done() {
      // Only an upgrade changes the notifications: it clears the add-on one and sets its own. The
      // amount named is the difference between the plans, so going from 30 to 45 speaks of 15. A
      // plan without a data text is called by its name.
      if (!isDowngrade) {
        const name = plan.dataInclusionText ? `${plan.dataInclusionText} mobile plan` : plan.name;
        setAddonNotification(null);
        setUpgradeNotification(`You've just upgraded to the ${name} for ${formatPrice(difference)}`);
      }
      return {
        iconRef: 'sale',
        title: AppTexts.PCPMP_Success_Title,
        subtitle: changedText(isDowngrade, nextRenewal),
        primaryButton: AppTexts.PCPMP_Success_Button,
        onPrimaryAction() {
          Actioner.trigger(keyDefs.CTA_CLICK, { cta_text: AppTexts.PCPMP_Success_Button });
          navigation.navigate('TabHome');
        },
      };
    },
    refused: () => ({
      iconRef: 'error',
      title: AppTexts.PCPMP_Failure_Title,
      subtitle: AppTexts.PCPMP_Failure_Subtitle,
      primaryButton: AppTexts.PCPMP_Failure_Button,
      onPrimaryAction: () => navigation.navigate('TabService'),
    }),
    reportDone() {
      logFormStep(form, 'Success - Change Plan', descriptions);
      // The three commerce events share this one array, so cart, checkout and purchase describe
      // the same single product.
      const items = [{ ...cartItem(plan), item_category: plan.type }];
      const plan_choice = plan.dataInclusionText;
      Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, { form_name: form, ...timeToComplete(), plan_choice });
      Actioner.trigger(keyDefs.ADD_TO_CART, { items });
      Actioner.trigger(keyDefs.CHECKOUT, { items });
      Actioner.trigger(keyDefs.PURCHASE, { currency: 'AUD', value: plan.price, items });
    },
    reportRefused: () => logFormStep(form, 'Error', descriptions),
  };
};

/** Changes the plan: now, or with the next renewal. */
export const ProcessChangePlanModalPage = () => <PurchasePage purchase={changePlan} />;
