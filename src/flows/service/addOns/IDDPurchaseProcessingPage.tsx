/*
 * Describes the two ways of getting the IDD add-on as purchases for the shared PurchasePage. The
 * option in the route's parameters picks one: buying at once, or scheduling for the next renewal.
 * Each description holds the request to send, the test on the service state that tells whether it
 * worked, the screens for both outcomes and what to report.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { fillDated } from '../../../models/formatters/fillDated';
import type { Product } from '../../../models/SDKModels';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { cartItem } from '../../../stores/buy/reports';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { type Purchase, type PurchaseOf, PurchasePage, type Ways } from '../purchase/PurchasePage';
import { reportFailedPurchase, reportPurchase } from '../purchase/reportPurchase';

const buyNow = (addOn: Product, { home }: Ways): Purchase => ({
  charge: `idd ${addOn.id}`,
  trace: 'IDD_BUY_NOW_TIMER',
  // The reference goes along with the request here, while the scheduled way, which charges
  // nothing, leaves it unused.
  send: (reference) => currentClient().purchaseProducts([{ productId: addOn.id, isAtu: true }], null, reference),
  // Judged by the state of the service and not by the answer to the request.
  isDone: ({ hasActiveIDDAddon }) => hasActiveIDDAddon,
  done: () => ({
    iconRef: 'rocket',
    title: AppTexts.IDDPPP_Title,
    subtitle: AppTexts.IDDPPP_Subtitle_purchase,
    primaryButton: AppTexts.IDDPPP_ButtonLabel,
    onPrimaryAction: home,
  }),
  // A fixed text whatever the failure was; startLater shows the failure's own message instead.
  refused: () => ({
    iconRef: 'error',
    title: AppTexts.IDDPPP_Error_Title,
    subtitle: AppTexts.IDDPPP_Error_Subtitle,
    primaryButton: AppTexts.IDDPPP_Error_ButtonLabel,
    onPrimaryAction: home,
  }),
  // Two reports for one purchase: an event with name and price, then the purchase form with the
  // add-on as its cart item.
  reportDone() {
    // The price is turned into a string for the event's metadata.
    const contentMetadata = { price: String(addOn.price), productName: addOn.name };
    Actioner.trigger(keyDefs.USE_ADD_IDD, {
      branchContentParams: { contentDescription: 'Purchase_IDD', contentMetadata },
    });
    reportPurchase(FormsNamesEnum.APP_BUY_IDD, [cartItem(addOn)]);
  },
  reportRefused: (failure) => reportFailedPurchase(FormsNamesEnum.APP_BUY_IDD, 'IDDPurchaseProcessingPage', failure),
});

function startLater(addOn: Product, { home }: Ways): Purchase {
  // Read before anything is sent, so the success text names the renewal that the add-on was
  // scheduled for, even if the store's date moves on afterwards.
  const renewal = ServiceContext.getState().nextRenewal;
  // There is no reportDone here: nothing has been paid yet, so no purchase is reported.
  return {
    charge: null,
    trace: 'IDD_BUY_SCHEDULE_TIMER',
    send: () => currentClient().scheduleProducts([addOn.id]),
    // A different flag from buyNow's: a scheduled add-on isn't active until the renewal.
    isDone: ({ hasScheduledIDDAddon }) => hasScheduledIDDAddon,
    done: () => ({
      iconRef: 'rocket',
      title: AppTexts.IDDPPP_Title,
      subtitle: fillDated(AppTexts.IDDPPP_Subtitle_schedule, renewal, 'd MMMM yyyy'),
      primaryButton: AppTexts.IDDPPP_ButtonLabel,
      onPrimaryAction: home,
    }),
    refused: ({ message, detail }) => ({
      iconRef: 'error',
      title: message,
      subtitle: detail,
      primaryButton: AppTexts.IDDPPP_ButtonLabel,
      onPrimaryAction: home,
    }),
    reportRefused: (failure) => Actioner.trigger(keyDefs.ERROR, failure),
  };
}

/**
 * Anything other than 'now' is scheduled, so the charge at once needs the explicit choice.
 */
const buyIDD: PurchaseOf<'IDDPurchaseProcessingPage'> = ({ option, iddAddonProduct }, ways) =>
  option === 'now' ? buyNow(iddAddonProduct, ways) : startLater(iddAddonProduct, ways);

/** Buys calls abroad, or puts them on the next renewal. */
export const IDDPurchaseProcessingPage = () => <PurchasePage purchase={buyIDD} />;
