/*
 * Runs the activation triggers against a sandbox back end and checks what they change there or in
 * the activation store. Each test first puts the stores in the state that the triggers read from.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { SDKContext } from '../../client/SDKContext';
import { ActivateContext } from '../../stores/activate/ActivateContext';
import { activationTriggers } from './activationTriggers';

const sandbox = sandboxForTests();

/**
 * The order matters: the helper address is set before signing in, and hydrating comes last because
 * it needs the signed-in customer. The triggers then find the number and order type in the store.
 */
async function useAppAs(name: string) {
  SDKContext.getState().setHelperAPIURL(`${sandbox.url}/helper/`);
  await sandbox.signIn(name);
  await ActivateContext.getState().hydrate();
  return sandbox.customer(name);
}
const port = { isInEmbargo: false };

test.each<[keyof typeof activationTriggers, string, object]>([
  ['replyCorrectSMS', 'sid', { activationFailed: false, portin: port }],
  ['replyIncorrectSMS', 'wes', { activationFailed: true }],
  ['triggerActivationSuccess', 'aki', { status: 'ACTIVE', activationInProgress: false }],
  ['triggerActivationSuccess', 'pia', { status: 'ACTIVE', activationInProgress: false }],
  ['triggerActivationFail', 'pia', { portin: { code: 'GENERIC_FAULT' } }],
  ['triggerPortFailProviderError', 'pia', { portin: { code: 'PROVIDER_FAULT' } }],
])('%s for %s', async (trigger, name, expected) => {
  // Fetched before the trigger and inspected after it, so the comparison relies on this being the
  // sandbox's live record.
  const customer = await useAppAs(name);
  await activationTriggers[trigger]();
  expect(customer.service).toMatchObject(expected);
});

test('a new customer gets an eSIM that counts as installed', async () => {
  await useAppAs('nina');
  await activationTriggers.triggerSuccessfulESIMSetup();
  expect(ActivateContext.getState().order).toMatchObject({ isESIMSetup: true });
});

// Passing means that neither call throws: the first finds no order type to act on, and the second
// has its failed request caught inside ask.
test('without an order, and without the service, nothing happens', async () => {
  ActivateContext.getState().resetState();
  SDKContext.getState().setHelperAPIURL('http://127.0.0.1:1/');
  await activationTriggers.triggerActivationSuccess();
  await activationTriggers.replyCorrectSMS();
});
