/*
 * Checks how an activation code is taken apart and what becomes of the phone's answer, with the
 * native installer replaced by a mock.
 */
import * as phone from '../native/esim';
import { setupESIM } from './esim';

// The status enum stays the real one, because the code under test compares with it and takes names
// from it for its error text.
jest.mock('../native/esim', () => ({
  EsimSetupResultStatus: jest.requireActual('../native/esim/types').EsimSetupResultStatus,
  setupEsim: jest.fn(),
}));
const { Success, Fail, Unknown } = phone.EsimSetupResultStatus;
const install = jest.mocked(phone.setupEsim as (request: object) => Promise<phone.EsimSetupResultStatus>);

test.each([
  ['LPA:1$smdp.example.com$ABC123', 'smdp.example.com', 'ABC123'],
  ['LPA:1$smdp.example.com$AB-12-CD', 'smdp.example.com', 'AB-12-CD'],
  ['LPA:1$smdp.example.com$ABC123$1.3.6$1', 'smdp.example.com', 'ABC123'],
])('installs %s', async (code, host, matchingId) => {
  install.mockResolvedValue(Success);
  await expect(setupESIM(code, '0000')).resolves.toBe(Success);
  // In the third row, everything after the profile's id is cut off at the next "$".
  expect(install).toHaveBeenLastCalledWith({ host, matchingId, confirmationCode: '0000' });
});

test('an installation that did not succeed is a failure, whatever the phone calls it', async () => {
  for (const status of [Fail, Unknown]) {
    install.mockResolvedValue(status);
    await expect(setupESIM('LPA:1$smdp.example.com$ABC123')).rejects.toThrow('not installed');
  }
});

test('a malformed code never reaches the phone', async () => {
  // Calls from the tests above are still recorded and would fail the last check.
  install.mockClear();
  // One code lacks the prefix, one has a slash in its host, and null is treated as an empty code.
  for (const code of ['smdp.example.com$ABC123', 'LPA:1$smdp.example.com/x$A', null]) {
    await expect(setupESIM(code)).rejects.toThrow('Invalid activation code');
  }
  expect(install).not.toHaveBeenCalled();
});
