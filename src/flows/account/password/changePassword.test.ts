/*
 * Runs changePassword against the sandbox server and checks three things: the ending it returns,
 * the password the customer then has, and what was reported to the Actioner. Faults are injected
 * per route, to lose an answer or to refuse a request.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { DEMO_PASSWORD } from '../../../../sandbox/world/demoCustomers';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { changePassword } from './changePassword';

const sandbox = sandboxForTests();
const NEW = 'Fresh1234';
const change = (newPassword = NEW) => changePassword({ currentPassword: DEMO_PASSWORD, newPassword });

let reported: unknown[];
// Registered once for the whole file; it reads the variable at each event, so it fills the fresh
// array that beforeEach assigns.
Actioner.addListener(keyDefs.PROFILE_SETTINGS, ({ setting_value }) => reported.push(setting_value));
beforeEach(async () => {
  await sandbox.signIn('ada');
  reported = [];
});

it('changes the password, and reports that once', async () => {
  expect(await change()).toBe('changed');
  expect(sandbox.customer('ada').password).toBe(NEW);
  expect(reported).toEqual(['Success']);
});

it('calls a change whose answer was lost a change', async () => {
  // The server applies the change but its answer is lost; validating the new password then proves
  // it.
  sandbox.goWrong('POST auth/password', 'lost', { times: 1 });
  expect(await change()).toBe('changed');
  expect(reported).toEqual(['Success']);
});

it('calls a change no failure when nobody can tell', async () => {
  sandbox.goWrong('POST auth/password', 'lost', { times: 1 });
  const ending = change();
  // Waits until the change is applied. Only then does validation begin to fail, which leaves
  // changePassword without proof either way.
  while (sandbox.customer('ada').password !== NEW) await new Promise((resolve) => setTimeout(resolve, 1));
  sandbox.goWrong('GET auth/password/validate', 'refused', { status: 502 });
  expect(await ending).toBe('in doubt');
});

it.each([
  [
    'names what is wrong with a password used before',
    DEMO_PASSWORD,
    null,
    { refusal: expect.objectContaining({ message: expect.stringContaining('previous') }) },
    [],
  ],
  ['waits for a security code', NEW, 412, 'waits', []],
  ['fails otherwise', NEW, 429, 'failed', ['Fail']],
])('%s', async (_, password, status, ending, reports) => {
  // Without a status the sandbox itself refuses, as the new password equals the current one.
  if (status) sandbox.goWrong('POST auth/password', 'refused', { status });
  expect(await change(password)).toEqual(ending);
  expect(reported).toEqual(reports);
  expect(sandbox.customer('ada').password).toBe(DEMO_PASSWORD);
});
