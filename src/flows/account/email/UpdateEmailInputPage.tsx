/*
 * Sends the typed address through useRequest, which also supplies the busy flag that freezes the
 * form. requestChange settles a lost answer by reading the account; the outcome then either opens
 * the success page or lands in the failure state that the form shows. Route params choose the
 * buttons of the frame and may bring callbacks for whoever opened the page.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { mayHaveWorked } from '../../../client/failureKinds';
import { settled } from '../../../client/fateOf';
import { AccountContext } from '../../../stores/account/AccountContext';
import type { FieldFailure } from '../../../ui/fields/verdictOf';
import { useRequest } from '../../../ui/hooks/useRequest';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';

/** After a lost answer the account tells: the new address waits there for its link. */
const requestChange = async (email: string) =>
  settled(await currentClient().updateEmailOTP(email), async () => {
    const account = await AccountContext.getState().getAccount(false);
    // An account that couldn't be read yields no address to compare, so the change isn't taken as
    // proven.
    return account.getSuccess()?.newUnverifiedEmail === email;
  });

/** Takes a new address of an active customer. It changes only when the link sent there is opened. */
export function UpdateEmailInputPage() {
  const navigation = useAppNavigation();
  const {
    showCloseButton = false,
    showBackButton = true,
    onSuccess,
    onDoubt,
  } = useRouteParams<'UpdateEmailInputPage'>();
  const { isBusy, send } = useRequest();
  const [failure, setFailure] = useState<FieldFailure | null>(null);

  const submit = (email: string) =>
    send(
      () => requestChange(email),
      async (result) => {
        if (!result.isOk()) {
          // The opener hears of a change that may have happened, while the customer still sees the
          // failure and stays on the form.
          if (mayHaveWorked(result.getFailure())) onDoubt?.();
          return setFailure(result.getFailure());
        }
        // Navigation comes first, so a slow onSuccess doesn't hold back the success page.
        navigation.navigate('UpdateEmailSuccessPage', { email });
        await onSuccess?.(email);
      },
    );

  return (
    <FormPage showBackButton={showBackButton} showCloseButton={showCloseButton} isFrozen={isBusy}>
      <EmailComponent
        prefixTestID="update-email"
        title={AppTexts.EUP_Title}
        subtitle={AppTexts.EUP_Subtitle}
        buttonLabel={AppTexts.EUP_NextButton}
        isLoading={isBusy}
        failure={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </FormPage>
  );
}
