/*
 * Fills a modal page with a picture of a SIM, its texts and one button, which goes back to the
 * page it was opened from.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { Picture } from '../../../ui/pictures/Picture';

/** Shows where the barcode of a SIM is. */
export function SimCardInfoPage() {
  const navigation = useAppNavigation();
  return (
    <ModalPage
      image={<Picture name="sim" size={196} />}
      title={AppTexts.SCInP_Title}
      subtitle={AppTexts.SCInP_Subtitle}
      primaryButton={AppTexts.SCInP_PrimaryButton}
      onPrimaryAction={() => navigation.goBack()}
    />
  );
}
