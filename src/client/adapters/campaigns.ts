/*
 * Asks the back end which campaign belongs to a code, given the event, SIM channel and products it
 * is meant for, and builds a `Campaign` from the answer.
 */
import { SIMChannelEnum } from '../../base/AppEnums';
import { Campaign, ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { ProductId } from './products';

export const createHALMCampaignsAdapter = (http: HttpClient) => ({
  /** The campaign behind a promotion or referral code. A SIM channel of null is left out of the question. */
  verifyPromoCode: (
    code: string | null | undefined,
    event: 'BUY' | 'POST-ACTIVATION' | 'RECHARGE' = 'BUY',
    simChannel: SIMChannelEnum | null = SIMChannelEnum.NON_RETAIL,
    productIds: ProductId[] = [],
    ignoreSimCheck = false,
  ) =>
    attemptReported(() => {
      // Stops null and undefined before a request is made; an empty string still passes.
      if (typeof code !== 'string') throw new Error('There is no code to check');
      // The code "spring5" is sent as "SPRING5", and the product ids 3 and 7 as "3,7".
      const params = { code: code.toUpperCase(), event, simChannel, productId: productIds.join(','), ignoreSimCheck };
      return http.get('/campaigns', { params }).then(payload).then(Campaign.Construct);
    }, ErrorResponseFactory.ErrorVerifyPromoCode),
});
