import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** The new address now waits for its link. */
export function UpdateEmailSuccessPage() {
  const navigation = useAppNavigation();
  const { email } = useRouteParams<'UpdateEmailSuccessPage'>();
  return (
    <ModalPage
      iconRef="envelope"
      title={AppTexts.UESP_Title}
      subtitle={fillText(AppTexts.UESP_Subtitle, { email })}
      primaryButton={AppTexts.UECP_PrimaryButton}
      back="primary" // beneath may lie the page of the old address, which would send its e-mail again
      onPrimaryAction={() => navigation.navigate('ProfilePage')}
    />
  );
}
