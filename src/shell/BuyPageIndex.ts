/** The pages of the buy flow by their names, to look them up. The navigators import each from its own file. */

export { BuyConfirmDeliveryAddressPage } from '../flows/buy/address/BuyConfirmDeliveryAddressPage';
export { BuyDeliveryAddressPage } from '../flows/buy/address/BuyDeliveryAddressPage';
export { BuyDeliveryMethodPage } from '../flows/buy/address/BuyDeliveryMethodPage';
export { BuyResidentialAddressPage } from '../flows/buy/address/BuyResidentialAddressPage';
export { BuyCurrentNumberPage } from '../flows/buy/details/BuyCurrentNumberPage';
export { BuyDOBPage } from '../flows/buy/details/BuyDOBPage';
export { BuyEmailPage } from '../flows/buy/details/BuyEmailPage';
export { BuyEmailUpdatePage } from '../flows/buy/details/BuyEmailUpdatePage';
export { BuyFirstNamePage } from '../flows/buy/details/BuyFirstNamePage';
export { BuyLastNamePage } from '../flows/buy/details/BuyLastNamePage';
export { BuyPasswordPage } from '../flows/buy/details/BuyPasswordPage';
export { BuySwitchingPage } from '../flows/buy/details/BuySwitchingPage';
export { BuyProcessingPage } from '../flows/buy/order/BuyProcessingPage';
export { BuySummaryPage } from '../flows/buy/order/BuySummaryPage';
export { BuyCreditCardDetailPage } from '../flows/buy/payment/BuyCreditCardDetailPage';
export { BuyPaymentMethodPage } from '../flows/buy/payment/BuyPaymentMethodPage';
export { BuyPlanSummaryPage } from '../flows/buy/plan/BuyPlanSummaryPage';
export { ChoosePlanPage } from '../flows/buy/plan/ChoosePlanPage';
export { BuyActivateNewSimPage } from '../flows/buy/retail/BuyActivateNewSimPage';
export { BuyHowToActivatePage } from '../flows/buy/retail/BuyHowToActivatePage';
export { WelcomeCarouselPage } from '../flows/buy/welcome/WelcomeCarouselPage';
export { EmailUpdatedConfirmationPage as BuyEmailUpdatedConfirmationPage } from '../flows/common/EmailUpdatedConfirmationPage';
export { BuySwitchPlanSummaryPage } from '../flows/service/upgrade/BuySwitchPlanSummaryPage';
