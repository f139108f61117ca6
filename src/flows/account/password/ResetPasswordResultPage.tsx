import { useRoute } from '@react-navigation/native';
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { loginFlow } from '../../../start/startFlows';
import { ModalPage } from '../../../ui/modal/ModalPage';

const results = {
  ResetPasswordConfirmationPage: {
    theme: 'salmon',
    iconRef: 'mail',
    title: AppTexts.RPCP_Title,
    subtitle: AppTexts.RPCP_Subtitle,
    primaryButton: AppTexts.RPCP_PrimaryButton,
  },
  ResetPasswordSuccessPage: {
    theme: 'pink',
    title: AppTexts.RPSP_Title,
    subtitle: AppTexts.RPSP_Subtitle,
    primaryButton: AppTexts.RPSP_PrimaryButton,
  },
  ResetPasswordFailurePage: {
    theme: 'pink',
    iconRef: 'error',
    title: AppTexts.RPFP_Title,
    subtitle: AppTexts.RPFP_Subtitle,
    primaryButton: AppTexts.RPFP_PrimaryButton,
  },
};

/** The response to the new password got lost, and the link is used up: it may have worked. */
const inDoubt = {
  theme: 'pink',
  iconRef: 'error',
  title: AppTexts.RPFP_Title_InDoubt,
  subtitle: AppTexts.RPFP_Subtitle_InDoubt,
  primaryButton: AppTexts.RPFP_PrimaryButton,
};

/** Tells how a step of the password reset ended, and leads to the login page. Three routes show it. */
export function ResetPasswordResultPage() {
  const { email } = useRouteParams<'ResetPasswordConfirmationPage'>();
  const { isInDoubt = false } = useRouteParams<'ResetPasswordFailurePage'>();
  const { name } = useRoute();
  const result = isInDoubt ? inDoubt : results[name as keyof typeof results];
  return (
    <ModalPage
      {...result}
      subtitle={fillText(result.subtitle, { email })}
      // Once the link is used up, the form beneath can't send another password.
      back={name === 'ResetPasswordConfirmationPage' ? undefined : 'primary'}
      onPrimaryAction={() => loginFlow({ transition: 'slideFromLeft' })}
    />
  );
}
