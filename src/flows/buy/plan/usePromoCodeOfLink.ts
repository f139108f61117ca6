/*
 * Takes a promo code from link data, has it verified for the current SIM channel, and applies the
 * campaign to the order.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { currentClient } from '../../../client/currentClient';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import type { PlanChoiceParams } from '../routeParams';

/** Applies the code that a link brought. One that doesn't hold is passed over in silence. */
export function usePromoCodeOfLink(customData: PlanChoiceParams['tarvelAppCustomData']) {
  const { simChannel, isCampaignApplied, applyPromoCode } = useBuyContext(
    'simChannel',
    'isCampaignApplied',
    'applyPromoCode',
  );
  // The data may be something other than an object, and typeof null is 'object' too, hence the
  // optional access.
  const code = typeof customData === 'object' ? customData?.code : undefined;

  async function apply(promoCode: string) {
    const result = await currentClient().verifyPromoCode(promoCode, 'BUY', simChannel);
    const campaign = result.isOk() ? result.getSuccess() : null;
    // A campaign already on the order is neither applied nor reported a second time.
    if (!campaign || isCampaignApplied(campaign)) return;
    applyPromoCode(campaign);
    Actioner.trigger(keyDefs.BUY_PROMO_CODE, { promoCode: campaign.code });
  }

  useOnOpenOrChange(code, (linked) => linked && apply(linked));
}
