/*
 * Describes the repeat purchase of a plan, with its add-ons, to the shared `PurchasePage`: what to
 * send, how to tell that it has worked, what to show and what to report. The products and the
 * promo code come from the route parameters. The plan has to be the first product, because both
 * the charge's name and the test for success read `products[0]`.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { cartItem } from '../../../stores/buy/reports';
import { fillRenewal } from '../fillRenewal';
import { type PurchaseOf, PurchasePage } from '../purchase/PurchasePage';
import { reportPurchase } from '../purchase/reportPurchase';

const form_name = FormsNamesEnum.APP_BUY_NEW_PLAN;

const restart: PurchaseOf<'PlanRepurchaseProcessingPage'> = ({ productsToPurchase: products, promoCode }, ways) => ({
  testID: 'modal-test',
  charge: `restart ${products[0].id}`, // the plan alone: with other add-ons it is still the same
  isShownAtOnce: true,
  // The plan and its add-ons go in one request, each with its own `isAtu`, together with the
  // reference that the page hands in.
  send: (reference) => {
    const bought = products.map(({ id, isAtu }) => ({ productId: id, isAtu }));
    return currentClient().purchaseProducts(bought, promoCode, reference);
  },
  // Only the plan is looked for; add-ons have no part in this test.
  isDone: ({ myPlan }) => myPlan.id === products[0].id,
  // The purchase is already through here. If the date of the next recharge can't be read, only the
  // subtitle changes, to one that isn't filled in.
  async done() {
    const renewal = await currentClient().getNextRechargeDate();
    return {
      iconRef: 'envelope',
      title: AppTexts.PRPP_Title,
      subtitle: renewal.isOk()
        ? fillRenewal(AppTexts.PRPP_Subtitle_repurchase, renewal.getSuccess())
        : AppTexts.PRPP_Subtitle_restart,
      primaryButton: AppTexts.PRPP_ButtonLabel,
      onPrimaryAction: ways.home,
    };
  },
  refused: () => ({
    iconRef: 'error',
    title: AppTexts.PRPP_Error_Title,
    subtitle: AppTexts.PRPP_Error_Subtitle,
    primaryButton: AppTexts.PRPP_Error_ButtonLabel,
    onPrimaryAction: ways.back,
  }),
  // One event goes out for each product, add-ons included, but the purchase as a whole is reported
  // once, with all items and the promo code.
  reportDone() {
    for (const { name, price } of products) {
      const contentDescription = `Repurchase_Coreplan_App_${name}`;
      const contentMetadata = { price: String(price), productName: name };
      Actioner.trigger(keyDefs.USE_REPURCHASE, { branchContentParams: { contentDescription, contentMetadata } });
    }
    const items = products.map((product) => cartItem(product));
    reportPurchase(form_name, items, { coupon: promoCode });
  },
  reportRefused() {
    const form_page = 'PlanRepurchaseProcessingPage';
    Actioner.trigger(keyDefs.FORM_ERROR, { form_name, form_page, error_message: AppTexts.PRPP_Error_Subtitle });
  },
});

/** Buys the plan once more. */
export const PlanRepurchaseProcessingPage = () => <PurchasePage purchase={restart} />;
