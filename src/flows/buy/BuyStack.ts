import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** From the welcome page to a placed order. */
export const BuyStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    WelcomeCarouselPage: notBuilt,
    BuyActivateNewSimPage: notBuilt,
    BuyHowToActivatePage: notBuilt,
    BuySimCardEnterPage: notBuilt,
    BuySimCardScanPage: notBuilt,
    BuySimCardInputPage: notBuilt,
    RetailChoosePlanPage: notBuilt,
    ChoosePlanPage: notBuilt,
    BuyPlanSummaryPage: notBuilt,
    BuyEmailPage: notBuilt,
    BuyPasswordPage: notBuilt,
    BuySwitchingPage: notBuilt,
    BuyCurrentNumberPage: notBuilt,
    BuyFirstNamePage: notBuilt,
    BuyLastNamePage: notBuilt,
    BuyDOBPage: notBuilt,
    BuyResidentialAddressPage: notBuilt,
    BuyConfirmResidentialAddressPage: notBuilt,
    BuyDeliveryAddressPage: notBuilt,
    PaymentMethodPage: notBuilt,
    BuyConfirmDeliveryAddressPage: notBuilt,
    BuyDeliveryMethodPage: notBuilt,
    BuyPaymentMethodPage: notBuilt,
    BuyCreditCardDetailPage: notBuilt,
    BuySummaryPage: notBuilt,
    BuyProcessingPage: notBuilt,
    BuyEmailUpdatePage: notBuilt,
    BuyEmailUpdatedConfirmationPage: notBuilt,
  },
});
