/*
 * Holds the campaign applied to a restart and opens the page where a code is typed in. That page
 * calls back with the code, which is verified for the given products; only a code that passes
 * replaces the campaign.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import type { ProductId } from '../../../client/adapters/products';
import { currentClient } from '../../../client/currentClient';
import type { Campaign } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';

/** The promotion on a restart: it holds for this purchase alone. */
export function useRestartPromoCode(productIds: ProductId[]) {
  const navigation = useAppNavigation();
  const [campaign, setCampaign] = useState<Campaign | null>(null);

  const add = () =>
    navigation.navigate('PromoCodeInputPage', {
      async handleSubmit(code, { setIsLoading, setForcedMessage, navigation: page }) {
        const { simChannel } = ServiceContext.getState().service;
        setIsLoading(true);
        // Verified against the product ids of the render in which `add` was called.
        const result = await currentClient().verifyPromoCode(code, 'RECHARGE', simChannel, productIds);
        setIsLoading(false);
        // Has to come before any message, state change or navigation: an answer that arrives after
        // the page was left must not apply the code.
        if (!(await isStillOn(page))) return; // the customer has thought better of it
        if (!result.isOk()) return setForcedMessage(result.getFailure());
        const found = result.getSuccess();
        // With no campaign applied the left side is compared with undefined, so a first code
        // passes.
        if (found.id === campaign?.id) return setForcedMessage(AppTexts.PCIP_AlreadyApplied);
        setCampaign(found);
        page.navigate('PromoCodeSuccessPage', { campaign: found });
      },
    });

  return { campaign, add, remove: () => setCampaign(null) };
}
