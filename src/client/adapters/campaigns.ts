import type { SIMChannelEnum } from '../../base/AppEnums';
import type { Campaign } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';
import type { ProductId } from './products';

export type PromoEvent = 'BUY' | 'POST-ACTIVATION' | 'RECHARGE';

export type CampaignsOperations = {
  /** The campaign behind a promotion or referral code. A SIM channel of null is left out of the question. */
  verifyPromoCode(
    code: string | null | undefined,
    event?: PromoEvent,
    simChannel?: SIMChannelEnum | null,
    productIds?: ProductId[],
    ignoreSimCheck?: boolean,
  ): Outcome<Campaign>;
};
