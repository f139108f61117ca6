/*
 * Shows a delivery address from the route params and calls the opener back when it is confirmed.
 * It neither writes to a store nor navigates on confirmation, so the opener has to do both.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { ConfirmedAddress } from './ConfirmedAddress';

/** Confirms the other address that a SIM is sent to. */
export function EditConfirmDeliveryAddressPage() {
  const navigation = useAppNavigation();
  // The address is passed on as it comes, as the line of text to show.
  const { deliveryAddress, onDone } = useRouteParams<'EditConfirmDeliveryAddressPage'>();
  // If no onDone was given, confirming does nothing and the page stays open.
  return (
    <ModalLayout paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <ComponentLayout
        title={AppTexts.BCDAP_Title}
        subtitle={AppTexts.BCDAP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <ConfirmedAddress address={deliveryAddress} onConfirm={() => onDone?.()} />
      </ComponentLayout>
      <NavBarPage navigation={navigation} showHelpButton />
    </ModalLayout>
  );
}
