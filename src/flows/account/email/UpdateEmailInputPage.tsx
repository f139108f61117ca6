import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { settled } from '../../../client/fateOf';
import { AccountContext } from '../../../stores/account/AccountContext';
import { useRequest } from '../../../ui/hooks/useRequest';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';

/** After a lost answer the account tells: the new address waits there for its link. */
const requestChange = async (email: string) =>
  settled(await currentClient().updateEmailOTP(email), async () => {
    const account = await AccountContext.getState().getAccount(false);
    return account.getSuccess()?.newUnverifiedEmail === email;
  });

/** Takes a new address of an active customer. It changes only when the link sent there is opened. */
export function UpdateEmailInputPage() {
  const navigation = useAppNavigation();
  const { showCloseButton = false, showBackButton = true, onSuccess } = useRouteParams<'UpdateEmailInputPage'>();
  const { isBusy, send } = useRequest();
  const [failure, setFailure] = useState<string | null>(null);

  const submit = (email: string) =>
    send(
      () => requestChange(email),
      async (result) => {
        if (!result.isOk()) return setFailure(result.getFailure().message);
        navigation.navigate('UpdateEmailSuccessPage', { email });
        await onSuccess?.(email);
      },
    );

  return (
    <FormPage showBackButton={showBackButton} showCloseButton={showCloseButton}>
      <EmailComponent
        prefixTestID="update-email"
        title={AppTexts.EUP_Title}
        subtitle={AppTexts.EUP_Subtitle}
        buttonLabel={AppTexts.EUP_NextButton}
        isLoading={isBusy}
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </FormPage>
  );
}
