/*
 * Shows the delivery address held in the buy store and, once it is confirmed, leads on to payment.
 * The address arrives through the store and not through route params, so it must be stored before
 * this page opens.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { ConfirmedAddress } from '../../common/address/ConfirmedAddress';
import { useDelivery } from './useDelivery';

/** Shows the other address that the SIM is sent to. */
export function BuyConfirmDeliveryAddressPage() {
  const navigation = useAppNavigation();
  // BuyDeliveryAddressPage writes this address just before it navigates here.
  const { deliveryAddress } = useBuyContext((buy) => buy.onboardingDetails);
  const { takeOnlyProduct } = useDelivery();

  function confirm() {
    // Stores the delivery method when exactly one product exists; with none or several it changes
    // nothing.
    takeOnlyProduct();
    navigation.navigate('PaymentMethodPage');
  }

  return (
    <NavBarLayout testID="buy-confirm-delivery-address" insetForFixedNavBar>
      <ComponentLayout
        title={AppTexts.BCDAP_Title}
        subtitle={AppTexts.BCDAP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
      >
        <ConfirmedAddress address={deliveryAddress.formattedAddress} onConfirm={confirm} />
      </ComponentLayout>
    </NavBarLayout>
  );
}
