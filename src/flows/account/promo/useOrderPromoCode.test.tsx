/*
 * Runs the hook against a stub client that accepts every code with campaign 101, once with the
 * page in front and once without. In the second case neither the order nor the navigation may
 * change.
 */
import { act, renderHook } from '@testing-library/react-native';
import { SDKContext } from '../../../client/SDKContext';
import { Campaign, Success } from '../../../models/SDKModels';
import { BuyContext, BuyContextProvider } from '../../../stores/buy/BuyContext';
import { useOrderPromoCode } from './useOrderPromoCode';

test.each([
  ['counts', true, 101],
  ['changes nothing once its page was closed', false, undefined],
])('an accepted promo code %s', async (_, isFocused, applied) => {
  // The store outlives a single case, so without the reset the 101 of the first would still be
  // there in the second.
  BuyContext.getState().resetState();
  const campaign = Campaign.Construct({ campaignId: 101, title: 'Half price' });
  SDKContext.getState().clientRef.current = { verifyPromoCode: async () => Success(campaign) } as never;
  const navigation = { navigate: jest.fn(), isFocused: () => isFocused };
  const { result } = await renderHook(() => useOrderPromoCode(), { wrapper: BuyContextProvider });
  await act(() => result.current('HALF', { setIsLoading: () => {}, setForcedMessage: () => {}, navigation }));
  expect(BuyContext.getState().promoCode?.id).toBe(applied);
  expect(navigation.navigate).toHaveBeenCalledTimes(isFocused ? 1 : 0);
});
