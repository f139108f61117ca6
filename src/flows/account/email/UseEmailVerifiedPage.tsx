import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { EmailVerification } from './EmailVerification';

/** Makes the new address of an active customer the account's own. */
export function UseEmailVerifiedPage() {
  const { tarvelAppCustomData: token = '', timestamp } = useRouteParams<'UseEmailVerifiedPage'>();
  const getAccount = useAccountContext((store) => store.getAccount);

  async function verify() {
    const result = await block(() => currentClient().verifyEmailOTP(token), 1000);
    await getAccount(false);
    return result.isOk() ? null : { subtitle: result.getFailure().message };
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
