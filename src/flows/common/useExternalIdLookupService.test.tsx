/*
 * Checks which marketing id ends up in the buy store after a lookup. The client is a bare object
 * with the one method that the service calls, and the result is read from the real store, which
 * the tests share.
 */
import { renderHook } from '@testing-library/react-native';
import { Failure, Success } from '../../models/SDKModels';
import { BuyContext } from '../../stores/buy/BuyContext';
import { useExternalIdLookupService } from './useExternalIdLookupService';

// Each row gives the client's reply and the id expected afterwards. Only a reply with an id
// replaces the earlier one; an empty reply and an error both leave it.
test.each([
  ['found', Success('marketing-1'), 'marketing-1'],
  ['missing in the reply', Success(undefined), 'earlier'],
  ['not found, which stops nobody', Failure(new Error('out of order')), 'earlier'],
])('a marketing id that is %s', async (_, result, expected) => {
  // Without a known id to begin with, an untouched store couldn't be told from a cleared one.
  BuyContext.getState().setOnboardingDetails({ externalId: 'earlier' });
  const client = { current: { awsIdLookUp: async () => result } as never };
  const { result: service } = await renderHook(() => useExternalIdLookupService(client));
  await service.current.awsIdLookup('ada@demo.example');
  expect(BuyContext.getState().onboardingDetails.externalId).toBe(expected);
});

test('the id of an address that was replaced meanwhile is not kept', async () => {
  // Holds the resolver of each lookup by its address, so that the test can choose the order of the
  // replies.
  const replies: Record<string, (result: unknown) => void> = {};
  const awsIdLookUp = (email: string) => new Promise((resolve) => Object.assign(replies, { [email]: resolve }));
  const { result: service } = await renderHook(() => useExternalIdLookupService({ current: { awsIdLookUp } as never }));
  const lookups = ['old', 'new'].map((email) => service.current.awsIdLookup(email));
  // Answers in reverse: the new address is stored first, then the old one arrives late and must be
  // dropped. In the order of asking, the test would pass even without that check.
  for (const email of ['new', 'old']) replies[email](Success(`id of ${email}`));
  await Promise.all(lookups);
  expect(BuyContext.getState().onboardingDetails.externalId).toBe('id of new');
});
