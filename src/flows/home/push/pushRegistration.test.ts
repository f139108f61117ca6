/*
 * Runs `requestPermission` against mocked permissions and push tokens, and records in one log who
 * is told which token. The hub is heard through an `Actioner` listener and the back end through a
 * replaced `registerPush`, so the log also proves their order: the hub comes first. The result
 * follows the permission alone, which is why the case without a token still expects true but an
 * empty log.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SDKContext } from '../../../client/SDKContext';
import { Success } from '../../../models/SDKModels';
import * as permissions from '../../../native/permissions';
import * as push from '../../../native/push';
import { requestPermission } from './pushRegistration';

jest.mock('../../../native/permissions', () => ({ checkPermission: jest.fn(), requestPermission: jest.fn() }));
jest.mock('../../../native/push', () => ({ getToken: jest.fn(), getAPNSToken: jest.fn() }));
const { clientRef } = SDKContext.getState();

/** The tests' platform is iOS. What the hub is told goes to services that take Apple's token. */
test.each([
  ['allowed', 'granted', 'push', 'apple', true, ['hub apple', 'back end push']],
  ['allowed, without a token of Apple’s', 'granted', 'push', null, true, ['hub push', 'back end push']],
  ['allowed, but there is no token', 'granted', null, 'apple', true, []],
  ['not allowed', 'denied', 'push', 'apple', false, []],
] as const)('%s', async (_, status, token, appleToken, isAllowed, told) => {
  const log: string[] = [];
  jest.mocked(permissions.checkPermission).mockResolvedValue(status);
  jest.mocked(permissions.requestPermission).mockResolvedValue(status);
  jest.mocked(push.getToken).mockResolvedValue(token);
  jest.mocked(push.getAPNSToken).mockResolvedValue(appleToken);
  // The other methods of the client stay as they were. The back end gets the messaging token even
  // where the hub gets Apple's.
  clientRef.current = {
    ...clientRef.current,
    async registerPush(registered) {
      log.push(`back end ${registered}`);
      return Success(true);
    },
  };
  Actioner.addListener(keyDefs.PUSH_NOTIFICATIONS_ACCEPTED, (payload) => log.push(`hub ${payload.token}`));
  expect(await requestPermission()).toBe(isAllowed);
  expect(log).toEqual(told);
  // Without this, the listeners of earlier cases would still be called in later ones.
  Actioner.removeAllListener();
});
