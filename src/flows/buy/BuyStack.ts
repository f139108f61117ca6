import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { withBuyFlowHeader } from '../../ui/bars/buyFlow/withBuyFlowHeader';
import { EmailUpdatedConfirmationPage } from '../common/EmailUpdatedConfirmationPage';
import { SimCardInputPage } from '../common/sim/SimCardInputPage';
import { SimCardScanPage } from '../common/sim/SimCardScanPage';
import { BuyConfirmDeliveryAddressPage } from './address/BuyConfirmDeliveryAddressPage';
import { BuyDeliveryAddressPage } from './address/BuyDeliveryAddressPage';
import { BuyDeliveryMethodPage } from './address/BuyDeliveryMethodPage';
import { BuyResidentialAddressPage } from './address/BuyResidentialAddressPage';
import { BuyCurrentNumberPage } from './details/BuyCurrentNumberPage';
import { BuyDOBPage } from './details/BuyDOBPage';
import { BuyEmailPage } from './details/BuyEmailPage';
import { BuyFirstNamePage } from './details/BuyFirstNamePage';
import { BuyLastNamePage } from './details/BuyLastNamePage';
import { BuyPasswordPage } from './details/BuyPasswordPage';
import { BuySwitchingPage } from './details/BuySwitchingPage';
import { EmailUpdatePage } from './details/EmailUpdatePage';
import { BuyProcessingPage } from './order/BuyProcessingPage';
import { BuySummaryPage } from './order/BuySummaryPage';
import { BuyCreditCardDetailPage } from './payment/BuyCreditCardDetailPage';
import { BuyPaymentMethodPage } from './payment/BuyPaymentMethodPage';
import { PaymentMethodPage } from './payment/PaymentMethodPage';
import { BuyPlanSummaryPage } from './plan/BuyPlanSummaryPage';
import { ChoosePlanPage } from './plan/ChoosePlanPage';
import { BuyActivateNewSimPage } from './retail/BuyActivateNewSimPage';
import { BuyHowToActivatePage } from './retail/BuyHowToActivatePage';
import { SimCardEnterPage } from './retail/SimCardEnterPage';
import { routeDefaults as params } from './routeDefaults';
import { WelcomeCarouselPage } from './welcome/WelcomeCarouselPage';

/** From the welcome page to a placed order. */
export const BuyStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withBuyFlowHeader,
  screens: {
    WelcomeCarouselPage: page(() => WelcomeCarouselPage, { initialParams: params.WelcomeCarouselPage }),
    BuyActivateNewSimPage: page(() => BuyActivateNewSimPage, { initialParams: params.BuyActivateNewSimPage }),
    BuyHowToActivatePage: page(() => BuyHowToActivatePage, { initialParams: params.BuyHowToActivatePage }),
    BuySimCardEnterPage: page(() => SimCardEnterPage, { initialParams: params.BuySimCardEnterPage }),
    BuySimCardScanPage: page(() => SimCardScanPage, { initialParams: params.BuySimCardScanPage }),
    BuySimCardInputPage: page(() => SimCardInputPage, { initialParams: params.BuySimCardInputPage }),
    RetailChoosePlanPage: page(() => ChoosePlanPage, { initialParams: params.RetailChoosePlanPage }),
    ChoosePlanPage: page(() => ChoosePlanPage, { initialParams: params.ChoosePlanPage }),
    BuyPlanSummaryPage: page(() => BuyPlanSummaryPage, { initialParams: params.BuyPlanSummaryPage }),
    BuyEmailPage: page(() => BuyEmailPage, { initialParams: params.BuyEmailPage }),
    BuyPasswordPage: page(() => BuyPasswordPage, { initialParams: params.BuyPasswordPage }),
    BuySwitchingPage: page(() => BuySwitchingPage, { initialParams: params.BuySwitchingPage }),
    BuyCurrentNumberPage: page(() => BuyCurrentNumberPage, { initialParams: params.BuyCurrentNumberPage }),
    BuyFirstNamePage: page(() => BuyFirstNamePage, { initialParams: params.BuyFirstNamePage }),
    BuyLastNamePage: page(() => BuyLastNamePage, { initialParams: params.BuyLastNamePage }),
    BuyDOBPage: page(() => BuyDOBPage, { initialParams: params.BuyDOBPage }),
    BuyResidentialAddressPage: page(() => BuyResidentialAddressPage, {
      initialParams: params.BuyResidentialAddressPage,
    }),
    BuyConfirmResidentialAddressPage: page(() => BuyResidentialAddressPage, {
      initialParams: params.BuyConfirmResidentialAddressPage,
    }),
    BuyDeliveryAddressPage: page(() => BuyDeliveryAddressPage, { initialParams: params.BuyDeliveryAddressPage }),
    PaymentMethodPage: page(() => PaymentMethodPage, { initialParams: params.PaymentMethodPage }),
    BuyConfirmDeliveryAddressPage: page(() => BuyConfirmDeliveryAddressPage, {
      initialParams: params.BuyConfirmDeliveryAddressPage,
    }),
    BuyDeliveryMethodPage: page(() => BuyDeliveryMethodPage, { initialParams: params.BuyDeliveryMethodPage }),
    BuyPaymentMethodPage: page(() => BuyPaymentMethodPage, { initialParams: params.BuyPaymentMethodPage }),
    BuyCreditCardDetailPage: page(() => BuyCreditCardDetailPage, { initialParams: params.BuyCreditCardDetailPage }),
    BuySummaryPage: page(() => BuySummaryPage, { initialParams: params.BuySummaryPage }),
    BuyProcessingPage: page(() => BuyProcessingPage, { initialParams: params.BuyProcessingPage }),
    BuyEmailUpdatePage: page(() => EmailUpdatePage, { initialParams: params.BuyEmailUpdatePage }),
    BuyEmailUpdatedConfirmationPage: page(() => EmailUpdatedConfirmationPage, {
      initialParams: params.BuyEmailUpdatedConfirmationPage,
    }),
  },
});
