import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { LocalStorageKeys, localStorageService as storage } from '../../../client/localStorageService';
import { AccountContext } from '../../../stores/account/AccountContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { EmailVerification, linkInDoubt } from './EmailVerification';

const readAccount = async () => (await AccountContext.getState().getAccount(false)).getSuccess();

/** Makes the new address of an active customer the account's own. */
export function UseEmailVerifiedPage() {
  const { tarvelAppCustomData: token = '', timestamp } = useRouteParams<'UseEmailVerifiedPage'>();

  /**
   * A link works once. The phone keeps the last one that may have worked, with the customer: reopened, it counts if no
   * address waits any more.
   */
  async function verify() {
    const waiting = (await readAccount())?.newUnverifiedEmail;
    const link = `${ServiceContext.getState().service.id} ${token}`;
    const isReopened = (await storage.get(LocalStorageKeys.emailLink)) === link;
    if (waiting) await storage.set(LocalStorageKeys.emailLink, link); // first: the app may be closed during the request
    const result = await block(() => currentClient().verifyEmailOTP(token), 1000);
    if (result.isOk()) await readAccount();
    const fate = await fateOf(result, async () => {
      const account = await readAccount();
      if (!account) return false;
      return waiting ? account.email === waiting : isReopened && !account.newUnverifiedEmail;
    });
    if (fate === 'refused') {
      if (waiting) void storage.set(LocalStorageKeys.emailLink, null);
      return { subtitle: result.getFailure()?.message ?? '' };
    }
    return fate === 'open' ? linkInDoubt : null;
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
