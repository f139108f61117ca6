import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';
import { withBuyFlowHeader } from './headers/withBuyFlowHeader';
import { routeDefaults as params } from './routeDefaults';

/** From the welcome page to a placed order. */
export const BuyStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withBuyFlowHeader,
  screens: {
    WelcomeCarouselPage: { ...notBuilt, initialParams: params.WelcomeCarouselPage },
    BuyActivateNewSimPage: { ...notBuilt, initialParams: params.BuyActivateNewSimPage },
    BuyHowToActivatePage: { ...notBuilt, initialParams: params.BuyHowToActivatePage },
    BuySimCardEnterPage: { ...notBuilt, initialParams: params.BuySimCardEnterPage },
    BuySimCardScanPage: { ...notBuilt, initialParams: params.BuySimCardScanPage },
    BuySimCardInputPage: { ...notBuilt, initialParams: params.BuySimCardInputPage },
    RetailChoosePlanPage: { ...notBuilt, initialParams: params.RetailChoosePlanPage },
    ChoosePlanPage: { ...notBuilt, initialParams: params.ChoosePlanPage },
    BuyPlanSummaryPage: { ...notBuilt, initialParams: params.BuyPlanSummaryPage },
    BuyEmailPage: { ...notBuilt, initialParams: params.BuyEmailPage },
    BuyPasswordPage: { ...notBuilt, initialParams: params.BuyPasswordPage },
    BuySwitchingPage: { ...notBuilt, initialParams: params.BuySwitchingPage },
    BuyCurrentNumberPage: { ...notBuilt, initialParams: params.BuyCurrentNumberPage },
    BuyFirstNamePage: { ...notBuilt, initialParams: params.BuyFirstNamePage },
    BuyLastNamePage: { ...notBuilt, initialParams: params.BuyLastNamePage },
    BuyDOBPage: { ...notBuilt, initialParams: params.BuyDOBPage },
    BuyResidentialAddressPage: { ...notBuilt, initialParams: params.BuyResidentialAddressPage },
    BuyConfirmResidentialAddressPage: { ...notBuilt, initialParams: params.BuyConfirmResidentialAddressPage },
    BuyDeliveryAddressPage: { ...notBuilt, initialParams: params.BuyDeliveryAddressPage },
    PaymentMethodPage: { ...notBuilt, initialParams: params.PaymentMethodPage },
    BuyConfirmDeliveryAddressPage: { ...notBuilt, initialParams: params.BuyConfirmDeliveryAddressPage },
    BuyDeliveryMethodPage: { ...notBuilt, initialParams: params.BuyDeliveryMethodPage },
    BuyPaymentMethodPage: { ...notBuilt, initialParams: params.BuyPaymentMethodPage },
    BuyCreditCardDetailPage: { ...notBuilt, initialParams: params.BuyCreditCardDetailPage },
    BuySummaryPage: { ...notBuilt, initialParams: params.BuySummaryPage },
    BuyProcessingPage: { ...notBuilt, initialParams: params.BuyProcessingPage },
    BuyEmailUpdatePage: { ...notBuilt, initialParams: params.BuyEmailUpdatePage },
    BuyEmailUpdatedConfirmationPage: { ...notBuilt, initialParams: params.BuyEmailUpdatedConfirmationPage },
  },
});
