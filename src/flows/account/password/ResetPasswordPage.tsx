import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';

/** Asks where to send the link that resets a forgotten password. */
export function ResetPasswordPage() {
  const navigation = useAppNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  useFocusEffect(useCallback(() => setIsBusy(false), []));

  async function send(email: string) {
    setIsBusy(true);
    const result = await currentClient().getResetPasswordEmail(email);
    if (!navigation.isFocused()) return; // whoever went back may be typing a password by now
    if (result.isOk()) return navigation.navigate('ResetPasswordConfirmationPage', { email });
    setIsBusy(false);
    setFailure(result.getFailure().message);
  }

  return (
    <FormPage showHelpButton>
      <EmailComponent
        prefixTestID="reset-password"
        title={AppTexts.RPP_Title}
        subtitle={AppTexts.RPP_Subtitle}
        buttonLabel={AppTexts.RPP_NextButton}
        avoidValidation
        isLoading={isBusy}
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={send}
      />
    </FormPage>
  );
}
