/*
 * Puts a question before the switch to a new number. Nothing has changed until the primary button
 * opens ChangeOrderProcessingPage, which does the sending.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Asks whether the customer really wants a new number. */
export function ChangeOrderTypeConfirmPage() {
  const navigation = useAppNavigation();
  return (
    <ModalPage
      iconRef={AppTexts.COTCP_Icon}
      title={AppTexts.COTCP_Title}
      subtitle={AppTexts.COTCP_Subtitle}
      primaryButton={AppTexts.COTCP_PrimaryButton}
      onPrimaryAction={() => {
        // Triggered on the decision, before anything is sent, so it says nothing about whether the
        // change succeeded.
        Actioner.trigger(keyDefs.ACTIVATE_SET_NEW_NUMBER, {});
        navigation.navigate('ChangeOrderProcessingPage', { orderType: 'NEW_NUMBER' });
      }}
      secondaryButton={AppTexts.COTCP_SecondaryButton}
      onSecondaryAction={() => navigation.goBack()}
    />
  );
}
