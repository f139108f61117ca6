import { useEffect } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { fillText } from '../../models/formatters/fillText';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { useNoWayBack } from '../../ui/hooks/useNoWayBack';
import { DynamicModalContent } from '../../ui/modal/DynamicModalContent';

/** Sends the customer to the e-mail that proves the corrected address, right after the order or later. */
export function EmailUpdatedConfirmationPage() {
  const navigation = useAppNavigation();
  const { email } = useRouteParams<'EmailUpdatedConfirmationPage'>();
  const { isHydrated, hydrate } = useActivateContext();
  useEffect(() => {
    if (!isHydrated) void hydrate(); // the home that follows needs it
  }, []);
  useNoWayBack();
  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        theme="pink"
        iconRef="envelope"
        title={AppTexts.EUCP_Title}
        subtitle={fillText(AppTexts.EUCP_Subtitle, { email })}
        primaryButton={AppTexts.EUCP_PrimaryButton}
        onPrimaryAction={() => navigation.navigate('HomeBottomTabNavigator')}
        onDismiss={() => {}}
      />
    </ModalLayout>
  );
}
