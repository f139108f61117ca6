/*
 * Lets the customer send the SIM to the home address or to another one, and stores the choice in
 * the buy store through useDelivery. Home leads straight on to delivery method or payment, while
 * another address goes through a confirmation page first.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { Address } from '../../../models/SDKModels';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { DeliveryChoice } from '../../common/address/DeliveryChoice';
import { useDelivery } from './useDelivery';

/** Where the SIM is sent. */
export function BuyDeliveryAddressPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, plan } = useBuyContext('onboardingDetails', 'plan');
  const { residentialAddress } = onboardingDetails;
  const { keepAddress, reportAddress, hasChoice, takeOnlyProduct } = useDelivery();

  // The number of delivery products decides the way. With 1, takeOnlyProduct stores it and
  // PaymentMethodPage follows; with 3, nothing is stored yet and BuyDeliveryMethodPage asks; with
  // 0, nothing is stored and payment follows.
  function sendHome() {
    keepAddress(residentialAddress);
    takeOnlyProduct();
    navigation.navigate(hasChoice ? 'BuyDeliveryMethodPage' : 'PaymentMethodPage');
    reportAddress(residentialAddress);
  }
  function choose(address: Address) {
    // Must come before the navigation, because the confirmation page reads the address from the
    // store.
    keepAddress(address);
    navigation.navigate('BuyConfirmDeliveryAddressPage');
    reportAddress(address);
  }
  const reportLookUp = () => {
    // Read at the moment of the press, so the page doesn't subscribe to analytics.
    const { logFormStep } = AnalyticsContext.getState();
    logFormStep(FormsNamesEnum.APP_BUY, 'Delivery address - manual entry', { plan_name: plan.name });
  };

  return (
    <NavBarLayout testID="buy-delivery-address" insetForFixedNavBar>
      <ComponentLayout
        title={AppTexts.BDAP_Title}
        subtitle={AppTexts.BDAP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
      >
        <DeliveryChoice
          home={residentialAddress.formattedAddress}
          onUseHome={sendHome}
          onChoose={choose}
          onLookUp={reportLookUp}
        />
      </ComponentLayout>
    </NavBarLayout>
  );
}
