/*
 * Shows a pop-up that names the new e-mail address and leads on to the home tabs. Meanwhile it
 * loads the activation store if that has not been done, without holding up the message. Going back
 * is blocked through useNoWayBack.
 */
import { useEffect } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { DynamicModalContent } from '../../../ui/ComponentIndex';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useNoWayBack } from '../../shared/useNoWayBack';

/** Sends the customer to the e-mail that proves the new address. */
export function BuyEmailUpdatedConfirmationPage() {
  const navigation = useAppNavigation();
  // Without an address among the route's parameters the subtitle is filled with empty text rather
  // than undefined.
  const { email = '' } = useRouteParams<'BuyEmailUpdatedConfirmationPage'>();
  const isHydrated = useActivateContext((activate) => activate.isHydrated);
  const hydrate = useActivateContext((activate) => activate.hydrate);

  // Runs again when isHydrated changes, and does nothing once it is true.
  useEffect(() => {
    if (!isHydrated) void hydrate(); // the home that follows needs it
  }, [isHydrated]);
  useNoWayBack();

  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        theme="pink"
        iconRef="envelope"
        title={AppTexts.EUCP_BP_Title}
        subtitle={fillText(AppTexts.EUCP_BP_Subtitle, { email })}
        primaryButton={AppTexts.EUCP_BP_PrimaryButton}
        onPrimaryAction={() => navigation.navigate('HomeBottomTabNavigator')}
        onDismiss={() => {}}
      />
    </ModalLayout>
  );
}
