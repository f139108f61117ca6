import { Actioner, keyDefs } from '../../../base/Actioner';
import { useLocalStorageService } from '../../../client/localStorageService';
import { useSDKContext } from '../../../client/SDKContext';
import * as errorReporter from '../../../native/errorReporter';
import { authenticateApp } from '../../../start/appAuthentication';
import { resetAppState } from '../../../start/resetAppState';
import { useExternalIdLookupService } from '../../common/useExternalIdLookupService';

/** Signs a customer in with e-mail address and password. Resolves why that failed, or nothing; '' when it was no longer wanted. */
export function useSignIn() {
  const { clientRef, halmAuthCredentialsRef, otpAuthenticatorRef } = useSDKContext(
    'clientRef',
    'halmAuthCredentialsRef',
    'otpAuthenticatorRef',
  );
  const { awsIdLookup } = useExternalIdLookupService(clientRef);
  const storage = useLocalStorageService();

  return async (email: string, password: string, isWanted: () => Promise<boolean>): Promise<string | undefined> => {
    const result = await clientRef.current.login(email, password);
    if (!result.isOk()) {
      Actioner.trigger(keyDefs.LOGIN_FAILURE);
      return result.getFailure().message;
    }
    if (!(await isWanted())) return ''; // the customer has gone back to the PIN, or was away for too long
    const signIn = result.getSuccess();
    // On a locked phone it can be somebody else who signs in: nothing of the customer before may stay.
    if (halmAuthCredentialsRef.current) await resetAppState();
    await authenticateApp(signIn);
    errorReporter.setUser({ email }); // the reset has forgotten it
    otpAuthenticatorRef.current.clear();
    await storage.setWrongPINCount(0);
    await awsIdLookup(email);
    Actioner.trigger(keyDefs.LOGIN_SUCCESS, { accountId: signIn.accountId });
    await storage.setHasLoggedIn(true);
  };
}
