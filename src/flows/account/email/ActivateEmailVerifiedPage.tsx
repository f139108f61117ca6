import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { getHelperAPIClient } from '../../../client/getHelperAPIClient';
import { useSDKContext } from '../../../client/SDKContext';
import { ActivateContext, useActivateContext } from '../../../stores/activate/ActivateContext';
import { EmailVerification } from './EmailVerification';

/** Verifies the address given at purchase, which the activation waits for. */
export function ActivateEmailVerifiedPage() {
  const {
    tarvelAppCustomData = '',
    timestamp,
    manuallyGetVerificationToken = false,
  } = useRouteParams<'ActivateEmailVerifiedPage'>();
  const { account, isHydrated, getAccount, hydrate, setActivateState } = useActivateContext(
    'account',
    'isHydrated',
    'getAccount',
    'hydrate',
    'setActivateState',
  );
  const helperAPIURL = useSDKContext((sdk) => sdk.helperAPIURL);

  /** Only the back ends of test builds tell the token without the e-mail. */
  async function readToken(): Promise<string | null> {
    try {
      if (!helperAPIURL) return null;
      const params = { email: account.email };
      const reply = await getHelperAPIClient().get('verify-email-token', { params });
      return reply.data.data ? (reply.data.data.token ?? '') : null;
    } catch {
      return null;
    }
  }

  async function verify() {
    const title = AppTexts.AEVP_Title_error;
    const token = manuallyGetVerificationToken ? await readToken() : tarvelAppCustomData;
    if (token === null) return { title, subtitle: AppTexts.AEVP_Error };
    const result = await block(() => currentClient().activateVerifyEmail(token), 1000);
    await (isHydrated ? getAccount() : hydrate());
    // A link counts once: the next try is refused because an earlier one worked.
    const fate = await fateOf(result, async () => ActivateContext.getState().account.isEmailVerified);
    if (fate !== 'done') return { title, subtitle: result.getFailure()?.message || AppTexts.AEVP_Subtitle_error };
    setActivateState({ isEmailVerified: true });
    return null;
  }

  return <EmailVerification timestamp={timestamp} verify={verify} />;
}
