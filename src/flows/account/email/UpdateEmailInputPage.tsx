import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';

/** Takes a new address of an active customer. It changes only when the link sent there is opened. */
export function UpdateEmailInputPage() {
  const navigation = useAppNavigation();
  const { showCloseButton = false, showBackButton = true, onSuccess } = useRouteParams<'UpdateEmailInputPage'>();
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);

  async function submit(email: string) {
    setIsLoading(true);
    setFailure(null);
    const result = await currentClient().updateEmailOTP(email);
    if (result.isOk()) {
      navigation.navigate('UpdateEmailSuccessPage', { email });
      await onSuccess?.(email);
    }
    setIsLoading(false);
    setFailure(result.getFailure()?.message ?? null);
  }

  return (
    <FormPage showBackButton={showBackButton} showCloseButton={showCloseButton}>
      <EmailComponent
        prefixTestID="update-email"
        title={AppTexts.EUP_Title}
        subtitle={AppTexts.EUP_Subtitle}
        buttonLabel={AppTexts.EUP_NextButton}
        isLoading={isLoading}
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </FormPage>
  );
}
