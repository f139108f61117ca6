/*
 * Prepares the customer for the installation with texts for the platform, and leads on to
 * ESIMProcessingPage or to more information.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { platform } from '../../../native/device';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { alertOnMobileData } from './alertOnMobileData';

/** What the phone is about to ask. */
export function ESIMBeforeStartPage() {
  const navigation = useAppNavigation();
  // A platform without this label gets no secondary action either.
  const more = AppTexts.EBSP_SecondaryButton[platform];

  async function start() {
    // A truthy answer means that the alert has taken over, so the page must not navigate as well.
    if (!(await alertOnMobileData(navigation, 'setup'))) navigation.navigate('ESIMProcessingPage');
  }

  return (
    <ModalPage
      iconRef={AppTexts.EBSP_Icon}
      title={AppTexts.EBSP_Title[platform]}
      subtitle={AppTexts.EBSP_Subtitle[platform]}
      primaryButton={AppTexts.EBSP_PrimaryButton[platform]}
      onPrimaryAction={start}
      secondaryButton={more}
      onSecondaryAction={more ? () => navigation.navigate('ESIMInfoPage') : null}
      onClose={() => navigation.goBack()}
    />
  );
}
