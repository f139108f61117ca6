import { SIMChannelEnum } from '../../base/AppEnums';
import { Campaign, ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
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

export const createHALMCampaignsAdapter = (http: HttpClient): CampaignsOperations => ({
  verifyPromoCode: (
    code,
    event = 'BUY',
    simChannel = SIMChannelEnum.NON_RETAIL,
    productIds = [],
    ignoreSimCheck = false,
  ) =>
    attemptReported(() => {
      if (typeof code !== 'string') throw new Error('There is no code to check');
      const params = { code: code.toUpperCase(), event, simChannel, productId: productIds.join(','), ignoreSimCheck };
      return http.get('/campaigns', { params }).then(payload).then(Campaign.Construct);
    }, ErrorResponseFactory.ErrorVerifyPromoCode),
});
