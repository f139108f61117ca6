import { Actioner, keyDefs } from '../../../base/Actioner';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { needsCode } from '../needsCode';

const USED_BEFORE = 409;
const WRONG_PASSWORD = 404;

type Change = { currentPassword: string; newPassword: string };
/** `in doubt`: no answer came at all. `waits`: for a security code. A text is what is wrong with the new password. */
type Ending = 'changed' | 'failed' | 'in doubt' | 'waits' | { refusal: string };

const report = (setting_value: 'Success' | 'Fail') =>
  Actioner.trigger(keyDefs.PROFILE_SETTINGS, { setting_name: 'Change Password', setting_value });

/** Whoever is told of a failure goes on with the old password: so it is only one when the new one doesn't hold. */
export async function changePassword(change: Change): Promise<Ending> {
  const { currentPassword, newPassword } = change;
  const result = await currentClient().updatePassword(change);
  const failure = result.getFailure();
  if (failure && needsCode(failure)) return 'waits';
  let isUnknown = false;
  async function holdsNow() {
    if (newPassword === currentPassword) return false;
    const check = await currentClient().validatePassword(newPassword);
    isUnknown = !check.isOk() && check.getFailure().statusCode !== WRONG_PASSWORD;
    return check.isOk();
  }
  const fate = await fateOf(result, holdsNow);
  if (fate === 'done') {
    report('Success');
    return 'changed';
  }
  if (failure?.statusCode === USED_BEFORE) return { refusal: failure.message };
  report('Fail');
  return fate === 'open' && isUnknown ? 'in doubt' : 'failed';
}
