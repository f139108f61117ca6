import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { LocalStorageKeys, localStorageService as storage } from '../../../client/localStorageService';
import { AccountContext } from '../../../stores/account/AccountContext';
import { EmailVerification, linkInDoubt } from './EmailVerification';

const readAccount = async () => (await AccountContext.getState().getAccount(false)).getSuccess();

/** Makes the new address of an active customer the account's own. */
export function UseEmailVerifiedPage() {
  const { tarvelAppCustomData: token = '', timestamp } = useRouteParams<'UseEmailVerifiedPage'>();

  /** Tells neither the link nor the address. */
  const markOf = (email: string) => bytesToHex(sha256(utf8ToBytes(`${token} ${email}`)));

  /** A link works once. The phone keeps a mark of the last one: reopened, it counts if the account has its address. */
  async function verify() {
    const waiting = (await readAccount())?.newUnverifiedEmail;
    if (waiting) await storage.set(LocalStorageKeys.emailLink, markOf(waiting)); // now: the app may be closed meanwhile
    const result = await block(() => currentClient().verifyEmailOTP(token), 1000);
    if (result.isOk()) await readAccount();
    const fate = await fateOf(result, async () => {
      const email = (await readAccount())?.email ?? '';
      return (await storage.get(LocalStorageKeys.emailLink)) === markOf(email);
    });
    if (fate === 'refused') return { subtitle: result.getFailure()?.message ?? '' };
    return fate === 'open' ? linkInDoubt : null;
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
