/*
 * Serves both as the offer of a PIN and as the message that one is set, told apart by whether the
 * route has a text for a second button. In the offer, the first button opens the entry and the
 * second clears the PIN and ends the set-up. In the message, the only button ends it.
 */
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { useOnDismiss } from './useOnDismiss';

/** Offers a PIN, or tells that it is set: the route's fixed texts make the difference. */
export function SetPINCodeModalPage() {
  const navigation = useAppNavigation();
  const onDismiss = useOnDismiss();
  const { title, subtitle, primaryButton, secondaryButton } = useRouteParams<'SetPINCodeInfoPage'>();
  const isOffer = Boolean(secondaryButton);

  // Passes `onDismiss` on, so the entry page can end the set-up in the same way.
  const create = () => navigation.navigate('SetPINCodeInputPage', { onDismiss });
  async function decline() {
    await accountPreferences.clearPINCode();
    return onDismiss();
  }

  return (
    <ModalPage
      testID={isOffer ? 'pin-offer' : 'pin-success'}
      iconTheme="salmon"
      iconRef="security"
      title={title}
      subtitle={subtitle}
      primaryButton={primaryButton}
      onPrimaryAction={isOffer ? create : onDismiss}
      secondaryButton={secondaryButton}
      onSecondaryAction={isOffer ? decline : null}
      back={isOffer ? 'secondary' : 'primary'}
    />
  );
}
