/*
 * Has the client verify the code for the plan and products of the order, then puts the campaign
 * into the buy store and opens the success page. Failures and repeated campaigns go back to the
 * form as a message, and the order stays as it was.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { currentClient } from '../../../client/currentClient';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import type { PromoCodeSubmit } from '../routeParams';

/** Applies a promo code to the order being built. */
export function useOrderPromoCode(): PromoCodeSubmit {
  const { plan, selectedProducts, simChannel, isCampaignApplied, applyPromoCode } = useBuyContext(
    'plan',
    'selectedProducts',
    'simChannel',
    'isCampaignApplied',
    'applyPromoCode',
  );
  return async (code, { setIsLoading, setForcedMessage, navigation }) => {
    setIsLoading(true);
    // Entries without an id drop out: ids 7, undefined and 9 give [7, 9].
    const productIds = [plan, ...selectedProducts].flatMap(({ id }) => id ?? []);
    const result = await currentClient().verifyPromoCode(code, 'BUY', simChannel, productIds);
    setIsLoading(false);
    if (!(await isStillOn(navigation))) return; // the customer has thought better of it
    if (!result.isOk()) return setForcedMessage(result.getFailure());
    const campaign = result.getSuccess();
    // Has to come before `applyPromoCode`, which would otherwise run again for a campaign that
    // counts already.
    if (isCampaignApplied(campaign)) return setForcedMessage(AppTexts.PCIP_AlreadyApplied);
    applyPromoCode(campaign);
    Actioner.trigger(keyDefs.BUY_PROMO_CODE, { promoCode: campaign.code });
    navigation.navigate('PromoCodeSuccessPage', { campaign });
  };
}
