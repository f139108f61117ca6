/*
 * Shows a modal page that explains notifications and offers to allow or decline them. Allowing
 * asks for the permission and reports an acceptance; declining or closing just goes back.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import * as errorReporter from '../../../native/errorReporter';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { usePushNotifications } from './usePushNotifications';

/** Says what notifications are good for, before the phone asks whether they may come. */
export function PushNotificationPage() {
  const navigation = useAppNavigation();
  const { requestPermission } = usePushNotifications();
  // Reduces the SIM type to the two that the texts are keyed by, so an unknown or missing type
  // reads as a plastic SIM.
  const simType = useServiceContext(({ service }) =>
    service.simType === SIMTypeEnum.ESIM ? SIMTypeEnum.ESIM : SIMTypeEnum.PLASTIC,
  );
  const close = () => navigation.goBack();
  async function allow() {
    try {
      // A refusal isn't an error: it triggers nothing, and the page closes all the same.
      if (await requestPermission()) Actioner.trigger(keyDefs.PUSH_NOTIFICATIONS_ACCEPTED);
    } catch (error) {
      errorReporter.captureException(error);
    }
    // Stands after the catch, so a failed request is reported and still doesn't leave the customer
    // stuck on the page.
    close();
  }
  return (
    <ModalPage
      theme="pink"
      iconRef="rocket"
      title={AppTexts.PNP_Title[simType]}
      subtitle={AppTexts.PNP_Subtitle[simType]}
      primaryButton={AppTexts.PNP_PrimaryButton}
      onPrimaryAction={allow}
      secondaryButton={AppTexts.PNP_SecondaryButton}
      onSecondaryAction={close}
      onClose={close}
    />
  );
}
