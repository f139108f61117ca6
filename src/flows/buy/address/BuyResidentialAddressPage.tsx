/*
 * Asks for the home address and stores it, using the look-up page as the editor. The look-up gets
 * keep as its onDone callback; keep writes to the buy store, and the new value comes back to this
 * page through its subscription. The next page depends on whether a SIM has to be posted.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { Address } from '../../../models/SDKModels';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { BackgroundPositionEnum } from '../../../ui/background/positions';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { BuyAddressInput } from './BuyAddressInput';

/** Where the customer lives. */
export function BuyResidentialAddressPage() {
  const navigation = useAppNavigation();
  const { onboardingDetails, simType, simChannel, plan, setOnboardingDetails } = useBuyContext(
    'onboardingDetails',
    'simType',
    'simChannel',
    'plan',
    'setOnboardingDetails',
  );
  // An empty string means that there is no address yet: it shows the input field, blocks going on
  // and enforces the title's minimum height.
  const address = onboardingDetails.residentialAddress.formattedAddress;
  // Both conditions must hold. A physical SIM outside retail is posted and needs a delivery
  // address; an eSIM, or any SIM from the retail channel, skips to payment.
  const isPosted = simType !== SIMTypeEnum.ESIM && simChannel !== SIMChannelEnum.RETAIL;

  // Depends on whether an address exists and not on its text, so replacing one address by another
  // leaves this value at true.
  useOnOpenOrChange(Boolean(address), (hasAddress) => {
    if (hasAddress) navigation.setParams({ backgroundPosition: BackgroundPositionEnum.HOME });
  });

  function keep(residentialAddress: Address) {
    setOnboardingDetails({ residentialAddress });
    Actioner.trigger(keyDefs.BUY_SET_RESIDENTIAL_ADDRESS, { residentialAddress: residentialAddress.responseData });
  }
  // The step is logged when the look-up opens, before an address has been chosen.
  function lookUp() {
    const { logFormStep } = AnalyticsContext.getState();
    logFormStep(FormsNamesEnum.APP_BUY, 'Home address - manual entry', { plan_name: plan.name });
    navigation.navigate('AddressLookupPage', { placeholder: AppTexts.BRAP_LookupPlaceholder, onDone: keep });
  }

  return (
    <NavBarLayout testID="buy-residential-address" insetForFixedNavBar>
      <BuyAddressInput
        title={AppTexts.BRAP_Title}
        subtitle={simChannel === SIMChannelEnum.NON_RETAIL ? AppTexts.BRAP_Subtitle[simType] : '  '}
        buttonLabel={AppTexts.BRAP_NextButton}
        placeholder={AppTexts.BRAP_Placeholder}
        value={address}
        enforceTitleMinimumHeight={!address}
        onPress={lookUp}
        onNext={() => navigation.navigate(isPosted ? 'BuyDeliveryAddressPage' : 'PaymentMethodPage')}
      />
    </NavBarLayout>
  );
}
