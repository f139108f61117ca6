import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { EmailVerification } from './EmailVerification';

/** Makes the new address of an active customer the account's own. */
export function UseEmailVerifiedPage() {
  const { tarvelAppCustomData: token = '', timestamp } = useRouteParams<'UseEmailVerifiedPage'>();
  const getAccount = useAccountContext((store) => store.getAccount);

  /** Which address waited for its link is known only before; afterwards it must be the account's own. */
  async function verify() {
    const pending = (await getAccount(false)).getSuccess()?.newUnverifiedEmail;
    const result = await block(() => currentClient().verifyEmailOTP(token), 1000);
    const account = (await getAccount(false)).getSuccess();
    const fate = await fateOf(result, async () => Boolean(pending) && account?.email === pending);
    return fate === 'done' ? null : { subtitle: result.getFailure()?.message ?? '' };
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
