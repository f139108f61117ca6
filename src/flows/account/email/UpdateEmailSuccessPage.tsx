import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';

/** The new address now waits for its link. */
export function UpdateEmailSuccessPage() {
  const navigation = useAppNavigation();
  const { email } = useRouteParams<'UpdateEmailSuccessPage'>();
  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        theme="pink"
        iconRef="envelope"
        title={AppTexts.UESP_Title}
        subtitle={fillText(AppTexts.UESP_Subtitle, { email })}
        primaryButton={AppTexts.UECP_PrimaryButton}
        onPrimaryAction={() => navigation.navigate('ProfilePage')}
        onDismiss={() => {}}
      />
    </ModalLayout>
  );
}
