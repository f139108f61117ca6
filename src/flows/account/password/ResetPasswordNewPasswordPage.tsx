import { useState } from 'react';
import { Keyboard } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { loginFlow } from '../../../start/startFlows';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { BuyPasswordInput } from '../../common/BuyPasswordInput';

const INVALID_LINK = 404;

/** Takes the new password of whoever followed the link of the reset e-mail. */
export function ResetPasswordNewPasswordPage() {
  const navigation = useAppNavigation();
  const { tarvelAppCustomData: resetToken = null } = useRouteParams<'ResetPasswordNewPasswordPage'>();
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);

  async function reset(newPassword: string) {
    if (isBusy) return;
    setIsBusy(true);
    const result = await currentClient().resetPassword({ newPassword, resetToken });
    setIsBusy(false);
    result.when({
      success: () => navigation.navigate('ResetPasswordSuccessPage'),
      failure({ statusCode, message }) {
        if (statusCode === INVALID_LINK) navigation.navigate('ResetPasswordFailurePage');
        else setFailure(message);
      },
    });
  }

  function close() {
    if (isBusy) return;
    Keyboard.dismiss();
    void loginFlow();
  }

  return (
    <ModalLayout onClose={close} isFrozen={isBusy} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <BuyPasswordInput
        title={AppTexts.RPNPP_Title}
        subtitle={AppTexts.RPNPP_Subtitle}
        buttonLabel={AppTexts.RPNPP_NextButton}
        isLoading={isBusy}
        isValid={!failure}
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={reset}
      />
    </ModalLayout>
  );
}
