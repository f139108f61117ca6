import { Actioner, keyDefs } from '../../../base/Actioner';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import type { ErrorResponse } from '../../../models/SDKModels';
import { needsCode } from '../needsCode';

const USED_BEFORE = 409;

type Change = { currentPassword: string; newPassword: string };
/** `in doubt`: no response, and the new password doesn't work yet. `waits`: for a security code. */
type Ending = 'changed' | 'failed' | 'in doubt' | 'waits' | { refusal: ErrorResponse };

const report = (setting_value: 'Success' | 'Fail') =>
  Actioner.trigger(keyDefs.PROFILE_SETTINGS, { setting_name: 'Change Password', setting_value });

/** After a failure customers keep the old password, so it counts as one only if the new one doesn't work. */
export async function changePassword(change: Change): Promise<Ending> {
  const { currentPassword, newPassword } = change;
  const client = currentClient();
  const result = await client.updatePassword(change);
  const failure = result.getFailure();
  if (failure && needsCode(failure)) return 'waits';
  const holdsNow = async () => newPassword !== currentPassword && (await client.validatePassword(newPassword)).isOk();
  const fate = await fateOf(result, holdsNow);
  if (fate === 'done') {
    report('Success');
    return 'changed';
  }
  if (failure?.statusCode === USED_BEFORE) return { refusal: failure };
  report('Fail');
  return fate === 'open' ? 'in doubt' : 'failed';
}
