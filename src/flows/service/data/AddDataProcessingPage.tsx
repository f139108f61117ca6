/*
 * Describes the purchase of one data pack as an object of values and callbacks that PurchasePage
 * carries out. buyData takes the pack from the route parameters and notes the balance of the data
 * bank. From then on, send orders the pack, isDone compares a later service state with that
 * balance, and done or refused gives the content of the closing page. The report callbacks tell
 * analytics how it ended.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import type { FormName } from '../../../stores/analytics/forms';
import { cartItem } from '../../../stores/buy/reports';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { type PurchaseOf, PurchasePage, type ServiceState } from '../purchase/PurchasePage';
import { reportFailedPurchase, reportPurchase } from '../purchase/reportPurchase';

/** Another name than that of the offer: so the analytics services know the two. */
const form = 'app_buy_data' as FormName;

/**
 * A service without a data bank counts as a balance of 0, so a first pack shows up as a rise too.
 */
const banked = ({ myDataBank }: ServiceState) => myDataBank?.dataBankBalance ?? 0;

const buyData: PurchaseOf<'AddDataProcessingPage'> = ({ datapackAddonProduct: pack }, { navigation }) => {
  const service = ServiceContext.getState();
  // Read while the description is made, and so before its send can run. Taken later, the balance
  // might already include the pack, and isDone would wait for a second rise.
  const before = banked(service);
  // These belong to the state read at the start, so the reports name the plan as it was before the
  // purchase.
  const { myPlan, setAddonNotification, setUpgradeNotification } = service;
  const { logFormStep } = AnalyticsContext.getState();
  const goHome = () => {
    const cta = { cta_text: AppTexts.ADD_DATA_SuccessButton, cta_section: 'AddDataProcessingPage' };
    Actioner.trigger(keyDefs.CTA_CLICK, cta);
    navigation.navigate('TabHome');
  };
  return {
    charge: `data ${pack.id}`,
    trace: 'DATA_BUY_NOW_TIMER',
    isShownAtOnce: true,
    processing: { title: AppTexts.ADD_DATA_ProcessingTitle, subtitle: AppTexts.ADD_DATA_Subtitle },
    send(reference) {
      logFormStep(form, 'Processing', { plan_name: myPlan.name });
      return currentClient().purchaseProducts([{ productId: pack.id, isAtu: false }], null, reference);
    },
    // A rise of whatever size counts: with 3 before, 13 is done, while 3 is not.
    isDone: (now) => banked(now) > before,
    countBefore: before,
    done() {
      setUpgradeNotification(null);
      setAddonNotification("Nice one! You've added 10GB to your data bank");
      return {
        iconRef: 'sale',
        title: AppTexts.ADD_DATA_SuccessTitle,
        subtitle: AppTexts.ADD_DATA_SuccessSubtitle,
        primaryButton: AppTexts.ADD_DATA_SuccessButton,
        onPrimaryAction: goHome,
      };
    },
    refused: () => ({
      iconRef: 'error',
      title: AppTexts.IDDPPP_Error_Title,
      subtitle: AppTexts.IDDPPP_Error_Subtitle,
      primaryButton: AppTexts.IDDPPP_Error_ButtonLabel,
      onPrimaryAction: goHome,
    }),
    reportDone() {
      const { id, name, price } = pack;
      logFormStep(form, 'Success - Add Data', { plan_name: myPlan.responseData.description });
      Actioner.trigger(keyDefs.USE_ADD_DATA, {
        branchContentParams: { contentDescription: 'Purchase_DATA', contentMetadata: { price, productName: name } },
      });
      // item_id stands after the spread, so the pack's id wins over one that cartItem may have
      // set.
      reportPurchase(form, [{ ...cartItem(pack), item_id: id }]);
    },
    reportRefused(failure) {
      logFormStep(form, 'Error');
      reportFailedPurchase(form, 'AddDataProcessingPage', failure);
    },
  };
};

/** Buys a data pack. */
export const AddDataProcessingPage = () => <PurchasePage purchase={buyData} />;
