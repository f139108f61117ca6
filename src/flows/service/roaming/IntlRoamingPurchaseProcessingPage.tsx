/*
 * Describes the purchase of a roaming booster to the shared `PurchasePage`. It notes which
 * boosters are active beforehand, sends the order, and takes it as done when the store's later
 * state shows one more booster or an unfamiliar id. Success can lead on to pausing the plan; a
 * refusal leads home.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { NavigationService } from '../../../base/NavigationService';
import { currentClient } from '../../../client/currentClient';
import { PlanStateEnum } from '../../../models/SDKModels';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { cartItem } from '../../../stores/buy/reports';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { type PurchaseOf, PurchasePage } from '../purchase/PurchasePage';
import { reportFailedPurchase, reportPurchase } from '../purchase/reportPurchase';

/** Until the home is back in front. */
const RETURN_TIME = 700;

const buyBooster: PurchaseOf<'IntlRoamingPurchaseProcessingPage'> = ({ intlRoamingBooster: booster }, { home }) => {
  // Read once and not subscribed to: `before` has to stay as it was, or a new booster would be
  // compared with a list that already holds it.
  const { activeIntlRoamingBoosters: before, planState } = ServiceContext.getState();
  // Say one booster with id 7 was active. If it ends while one with id 9 arrives, the count stays
  // at 1, but 9 isn't in this set, so the purchase is done. If another with id 7 arrives, the set
  // says nothing, but the count goes from 1 to 2.
  const held = new Set(before.map(({ id }) => id));
  // Goes home first and opens the pause modal 700 ms later, through `NavigationService` and not
  // through this page, which is being left.
  const pause = () => {
    home();
    setTimeout(() => NavigationService.navigate('PlanPauseModalPage'), RETURN_TIME);
  };
  return {
    testID: 'modal-roaming-processing',
    charge: `roaming ${booster.id}`,
    trace: 'ROAMING_PURCHASE_TIMER',
    // Bought once, without renewal (`isAtu` is false) and without a promo code.
    send: (reference) => currentClient().purchaseProducts([{ productId: booster.id, isAtu: false }], null, reference),
    // Neither sign is enough alone: an old booster may have ended meanwhile, and all may have the catalogue's id.
    isDone: ({ activeIntlRoamingBoosters: now }) => now.length > before.length || now.some(({ id }) => !held.has(id)),
    countBefore: before.length,
    // Pausing is offered only if the plan was active when the state was read above. Otherwise the
    // spread adds nothing and there is no second button.
    done: () => ({
      iconRef: 'rocket',
      title: AppTexts.IRPPP_Title_success,
      subtitle: AppTexts.IRPPP_Subtitle_success,
      primaryButton: AppTexts.IRPPP_ButtonLabel,
      onPrimaryAction: home,
      ...(planState === PlanStateEnum.ACTIVE && {
        secondaryButton: AppTexts.IRPPP_PauseLabel,
        onSecondaryAction: pause,
      }),
    }),
    refused: () => ({
      iconRef: 'error',
      title: AppTexts.IRPPP_Error_Title,
      subtitle: AppTexts.IRPPP_Error_Subtitle,
      primaryButton: AppTexts.IRPPP_Error_ButtonLabel,
      onPrimaryAction: home,
    }),
    // Two reports: the roaming event with the price as a string, and the purchase itself with the
    // booster as its only item.
    reportDone() {
      const contentMetadata = { price: String(booster.price), productName: booster.name };
      Actioner.trigger(keyDefs.USE_ADD_INTL_ROAMING, {
        branchContentParams: { contentDescription: 'Purchase_Roaming_App', contentMetadata },
      });
      reportPurchase(FormsNamesEnum.APP_BUY_ROAMING, [cartItem(booster)]);
    },
    reportRefused: (failure) =>
      reportFailedPurchase(FormsNamesEnum.APP_BUY_ROAMING, 'IntlRoamingPurchaseProcessingPage', failure),
  };
};

/** Buys a roaming booster. */
export const IntlRoamingPurchaseProcessingPage = () => <PurchasePage purchase={buyBooster} />;
