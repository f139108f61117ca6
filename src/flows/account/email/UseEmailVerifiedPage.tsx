import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { AccountContext } from '../../../stores/account/AccountContext';
import { EmailVerification, linkInDoubt } from './EmailVerification';

const readAccount = async () => (await AccountContext.getState().getAccount(false)).getSuccess();

/**
 * The last link that wasn't refused, with its address. A link works once: reopened, it counts if the account has that
 * address.
 */
let followed: { token: string; email: string } | null = null;

/** Makes the new address of an active customer the account's own. */
export function UseEmailVerifiedPage() {
  const { tarvelAppCustomData: token = '', timestamp } = useRouteParams<'UseEmailVerifiedPage'>();

  async function verify() {
    const waiting = (await readAccount())?.newUnverifiedEmail;
    const email = waiting ?? (followed?.token === token ? followed.email : null);
    const result = await block(() => currentClient().verifyEmailOTP(token), 1000);
    if (result.isOk()) await readAccount();
    const fate = await fateOf(result, async () => Boolean(email) && (await readAccount())?.email === email);
    if (fate === 'refused') return { subtitle: result.getFailure()?.message ?? '' };
    if (email) followed = { token, email };
    return fate === 'open' ? linkInDoubt : null;
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
