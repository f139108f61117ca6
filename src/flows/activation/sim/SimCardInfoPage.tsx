/*
 * A modal with a picture and a short text, whose primary button leads back to the page before. It
 * reads no route params and leaves nothing behind.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';
import { Picture } from '../../../ui/pictures/Picture';

/** Shows where the barcode of a SIM is. */
export function SimCardInfoPage() {
  const navigation = useAppNavigation();
  // `onDismiss` does nothing here; the way back that this page provides is the primary button.
  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        image={<Picture name="sim" size={196} />}
        title={AppTexts.SCInP_Title}
        subtitle={AppTexts.SCInP_Subtitle}
        primaryButton={AppTexts.SCInP_PrimaryButton}
        onPrimaryAction={() => navigation.goBack()}
        onDismiss={() => {}}
      />
    </ModalLayout>
  );
}
