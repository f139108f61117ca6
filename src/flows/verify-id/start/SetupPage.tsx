/*
 * Shows a modal whose primary button leads to the choice of document, registering a check first if
 * the store has no verification id yet. A failed registration opens the error page with its
 * failure, and closing goes home.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useRequest } from '../../../ui/hooks/useRequest';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Says why an identity check is needed, and registers it. */
export function SetupPage() {
  const navigation = useAppNavigation();
  const { isBusy, send } = useRequest();

  function goOn() {
    // Read at the press and not during render, so an id that has arrived since then counts.
    const { status, register } = GreenIdContext.getState();
    // Whoever comes back to this page after registering goes straight on, without a second
    // registration.
    if (status.verificationId) return navigation.navigate('ChooseIdTypePage');
    void send(register, (result) => {
      if (result.isOk()) navigation.navigate('ChooseIdTypePage');
      else navigation.navigate('VerifyIdErrorModalPage', { error: result.getFailure() });
    });
  }

  return (
    <ModalPage
      testID="verify-id-setup"
      iconTheme="salmon"
      iconRef="verify-id"
      title={AppTexts.VIDS_Title}
      subtitle={AppTexts.VIDS_Subtitle}
      primaryButton={AppTexts.VIDS_PrimaryButton}
      isLoading={isBusy}
      onPrimaryAction={goOn}
      onClose={() => navigation.navigate('HomeStack')}
    />
  );
}
