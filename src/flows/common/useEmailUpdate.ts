import { useState } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import type { AppNavigation } from '../../base/routeParams';
import { currentClient } from '../../client/currentClient';
import { settled } from '../../client/fateOf';
import { useLocalStorageService } from '../../client/localStorageService';
import { useSDKContext } from '../../client/SDKContext';
import { ErrorResponse } from '../../models/SDKModels';
import { makeSameSignInCheck } from '../../start/appAuthentication';
import { AccountContext } from '../../stores/account/AccountContext';
import type { FieldFailure } from '../../ui/fields/verdictOf';
import { useRequest } from '../../ui/hooks/useRequest';

type ConfirmationRoute = 'BuyEmailUpdatedConfirmationPage' | 'EmailUpdatedConfirmationPage';

/** Whether the account has this address, perhaps since a change whose answer got lost. */
const isOwnEmail = async (email: string) =>
  (await currentClient().getAccountLimited()).getSuccess()?.email?.toLowerCase() === email.toLowerCase();

/** Gives the account another e-mail address before it is verified, and has the verification e-mail sent there. */
export function useEmailUpdate(navigation: AppNavigation, targetRoute: ConfirmationRoute) {
  const storage = useLocalStorageService();
  const authenticateHALMAdapter = useSDKContext((sdk) => sdk.authenticateHALMAdapter);
  const { isBusy, send } = useRequest();
  const [failure, setFailure] = useState<FieldFailure | null>(null);
  /** The address that the account has already; only its e-mail is still to be sent. */
  const [changedTo, setChangedTo] = useState<string | null>(null);

  /** The tokens belong to the old address. If they can't be renewed, the client does it when the back end refuses them. */
  async function renewTokens(isSameCustomer: () => boolean) {
    // They are read only now, since the client may just have renewed them itself.
    const renewed = await currentClient().refreshToken((await storage.getHALMRefreshToken()) ?? '');
    const { token, refreshToken } = renewed.getSuccess() ?? {};
    if (!token || !refreshToken || !isSameCustomer()) return;
    authenticateHALMAdapter({ token, refreshToken });
    await storage.setHALMAuthCredentials({ token, refreshToken });
  }

  /** Resolves why it failed, or nothing. The client changes with the tokens, so it can't be kept for the second step. */
  async function update(email: string) {
    const isSameCustomer = makeSameSignInCheck();
    if (email !== changedTo) {
      const updated = await settled(await currentClient().updateEmail(email), () => isOwnEmail(email));
      if (!updated.isOk()) return updated.getFailure();
      if (isSameCustomer()) await renewTokens(isSameCustomer);
      if (!isSameCustomer()) return;
      setChangedTo(email);
      await AccountContext.getState().getAccount(); // the next page names the new address
    }
    const sent = await currentClient().resendVerificationEmail();
    return (await settled(sent, async () => false)).getFailure(); // only the customer's inbox tells
  }

  async function handleSubmit(email: string) {
    Actioner.trigger(keyDefs.EMAIL_UPDATE);
    if (!(await storage.getHALMRefreshToken())) return setFailure(new ErrorResponse('No refreshToken found.', 0));
    await send(
      () => update(email),
      (problem) => (problem ? setFailure(problem) : navigation.navigate(targetRoute, { email })),
    );
  }

  return { isLoading: isBusy, failure, isOwnEmail, handleSubmit, clearError: () => setFailure(null) };
}
