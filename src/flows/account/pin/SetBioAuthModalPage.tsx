/*
 * Asks whether the phone's sensor may unlock the app, stores the answer and ends through
 * `onDismiss`. Accepting stores the result of the permission request, not simply a yes. Declining
 * leads on to the offer of a PIN if there is none yet; that page gets the same `onDismiss`, so the
 * set-up still ends where it was meant to.
 */
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { useBioAuthHelper } from '../useBioAuthHelper';
import { useOnDismiss } from './useOnDismiss';

/** Offers to unlock the app with the phone's sensor. */
export function SetBioAuthModalPage() {
  const navigation = useAppNavigation();
  const onDismiss = useOnDismiss();
  const { requestBioAuthPermission } = useBioAuthHelper();

  async function accept() {
    await accountPreferences.setBioAuthEnabled(await requestBioAuthPermission());
    return onDismiss();
  }
  async function decline() {
    // Stored before the PIN is looked up, so the refusal is kept even if the customer is no longer
    // on this page afterwards.
    await accountPreferences.setBioAuthEnabled(false);
    const lacksPIN = await accountPreferences.lacksPINCode();
    if (!(await isStillOn(navigation))) return; // a lock may have come meanwhile
    if (lacksPIN) navigation.navigate('SetPINCodeInfoPage', { onDismiss });
    else return onDismiss();
  }

  return (
    <ModalPage
      testID="bio-auth-offer"
      iconTheme="salmon"
      iconRef="security"
      title={AppTexts.SBAMP_Title}
      subtitle={AppTexts.SBAMP_Subtitle}
      primaryButton={AppTexts.SBAMP_PrimaryButton}
      onPrimaryAction={accept}
      secondaryButton={AppTexts.SBAMP_SecondaryButton}
      onSecondaryAction={decline}
      back="secondary"
    />
  );
}
