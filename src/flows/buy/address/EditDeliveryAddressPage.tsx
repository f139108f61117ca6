/*
 * Offers the home address or another one as the delivery address and passes the answer to
 * callbacks from the route params. Storing the answer and moving on are left to those callbacks.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { useBackButton } from '../../shared/useBackButton';
import { DeliveryChoice } from './DeliveryChoice';

/**
 * Stands in for a callback that the opener left out, so a press then has no effect instead of
 * failing.
 */
const none = () => {};

/** Where a SIM is sent, for whoever asks: it only runs what it was given. */
export function EditDeliveryAddressPage() {
  const navigation = useAppNavigation();
  const {
    residentialAddress,
    onUseResidentialAddress = none,
    onChooseDeliveryAddress = none,
    showCloseButton = false,
  } = useRouteParams<'EditDeliveryAddressPage'>();

  useBackButton(() => navigation.goBack());

  // One flag switches the whole bar: back and help by default, or close alone. Back leaves this
  // page, while close goes back on the parent navigator and so leaves the stack that holds it.
  return (
    <ModalLayout paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <ComponentLayout
        title={AppTexts.BDAP_Title}
        subtitle={AppTexts.BDAP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <DeliveryChoice
          home={residentialAddress}
          onUseHome={onUseResidentialAddress}
          onChoose={onChooseDeliveryAddress}
        />
      </ComponentLayout>
      <NavBarPage
        navigation={navigation}
        showBackButton={!showCloseButton}
        showHelpButton={!showCloseButton}
        showCloseButton={showCloseButton}
        onClose={() => navigation.getParent()?.goBack()}
      />
    </ModalLayout>
  );
}
