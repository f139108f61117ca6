import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { getHelperAPIClient } from '../../../client/getHelperAPIClient';
import { useSDKContext } from '../../../client/SDKContext';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { EmailVerification, linkInDoubt } from './EmailVerification';

/** Verifies the address given at purchase, which the activation waits for. */
export function ActivateEmailVerifiedPage() {
  const {
    tarvelAppCustomData = '',
    timestamp,
    manuallyGetVerificationToken = false,
  } = useRouteParams<'ActivateEmailVerifiedPage'>();
  const helperAPIURL = useSDKContext((sdk) => sdk.helperAPIURL);

  /** Only the back ends of test builds tell the token without the e-mail. */
  async function readToken(): Promise<string | null> {
    try {
      if (!helperAPIURL) return null;
      const params = { email: ActivateContext.getState().account.email };
      const reply = await getHelperAPIClient().get('verify-email-token', { params });
      return reply.data.data ? (reply.data.data.token ?? '') : null;
    } catch {
      return null;
    }
  }

  /** Reads the account anew, and whether its address counts. */
  async function isVerified() {
    const { isHydrated, getAccount, hydrate } = ActivateContext.getState();
    await (isHydrated ? getAccount() : hydrate());
    return ActivateContext.getState().account.isEmailVerified;
  }

  async function verify() {
    const title = AppTexts.AEVP_Title_error;
    const token = manuallyGetVerificationToken ? await readToken() : tarvelAppCustomData;
    if (token === null) return { title, subtitle: AppTexts.AEVP_Error };
    const result = await block(() => currentClient().activateVerifyEmail(token), 1000);
    if (result.isOk()) await isVerified();
    // A link counts once: the next try is refused because an earlier one worked.
    const fate = await fateOf(result, isVerified);
    if (fate === 'open') return linkInDoubt;
    if (fate === 'refused') return { title, subtitle: result.getFailure()?.message || AppTexts.AEVP_Subtitle_error };
    ActivateContext.getState().setActivateState({ isEmailVerified: true });
    return null;
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
