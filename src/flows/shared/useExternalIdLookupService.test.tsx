/*
 * Checks that the lookup stores a marketing id it finds in the onboarding details, and that a
 * failed lookup leaves the earlier id alone.
 */
import { renderHook } from '@testing-library/react-native';
import { Failure, Success } from '../../models/SDKModels';
import { BuyContext } from '../../stores/buy/BuyContext';
import { useExternalIdLookupService } from './useExternalIdLookupService';

test.each([
  ['found', Success('marketing-1'), 'marketing-1'],
  ['not found, which stops nobody', Failure(new Error('out of order')), 'earlier'],
])('a marketing id that is %s', async (_, result, expected) => {
  // The store outlives a single case, so each one starts by setting the id again. Otherwise the
  // failing case could meet the id left by the successful one.
  BuyContext.getState().setOnboardingDetails({ externalId: 'earlier' });
  const client = { current: { awsIdLookUp: async () => result } as never };
  const { result: service } = await renderHook(() => useExternalIdLookupService(client));
  await service.current.awsIdLookup('ada@demo.example');
  expect(BuyContext.getState().onboardingDetails.externalId).toBe(expected);
});
