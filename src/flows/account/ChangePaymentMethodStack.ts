/*
 * Builds the stack for choosing a payment method and entering card details. A debug setting
 * decides the order of the two pages, and with it the page that opens first.
 */
import { AppConfig } from '../../base/AppConfig';
import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { BackgroundPositionEnum } from '../../ui/background/positions';
import { ChangePaymentMethodCCDetailsPage } from './paymentMethod/ChangePaymentMethodCCDetailsPage';
import { ChangePaymentMethodSettingsPage } from './paymentMethod/ChangePaymentMethodSettingsPage';

/**
 * Kept apart from card because spread objects keep their order: whichever is spread first supplies
 * the first page.
 */
const choice = {
  ChangePaymentMethodSettingsPage: page(() => ChangePaymentMethodSettingsPage, {
    initialParams: { navbarTitle: null, backgroundPosition: BackgroundPositionEnum.NORMAL_FIELD },
  }),
};
/**
 * Comes first if enableNativePaymentMethod is on, otherwise second.
 */
const card = {
  ChangePaymentMethodCCDetailsPage: page(() => ChangePaymentMethodCCDetailsPage, {
    initialParams: { navbarTitle: null, backgroundPosition: BackgroundPositionEnum.HIGH_FIELD },
  }),
};

/** Replaces the payment method of the subscription. It opens with its first page. */
export const ChangePaymentMethodStack = createStack({
  screenOptions: transitionConfig,
  screens: AppConfig.debug.enableNativePaymentMethod ? { ...card, ...choice } : { ...choice, ...card },
});
