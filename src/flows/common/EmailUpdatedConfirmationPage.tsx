import { AppTexts } from '../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { fillText } from '../../models/formatters/fillText';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { useNoWayBack } from '../../ui/hooks/useNoWayBack';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import { ModalPage } from '../../ui/modal/ModalPage';

/** Sends the customer to the e-mail that proves the corrected address, right after the order or later. */
export function EmailUpdatedConfirmationPage() {
  const navigation = useAppNavigation();
  const { email } = useRouteParams<'EmailUpdatedConfirmationPage'>();
  const { isHydrated, hydrate } = useActivateContext('isHydrated', 'hydrate');
  useOnOpen(() => isHydrated || hydrate()); // the home that follows needs it
  useNoWayBack();
  return (
    <ModalPage
      iconRef="envelope"
      title={AppTexts.EUCP_Title}
      subtitle={fillText(AppTexts.EUCP_Subtitle, { email })}
      primaryButton={AppTexts.EUCP_PrimaryButton}
      onPrimaryAction={() => navigation.navigate('HomeBottomTabNavigator')}
    />
  );
}
