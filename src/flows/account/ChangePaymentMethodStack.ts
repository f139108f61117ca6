import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { transitionConfig } from '../../navigator/transitions';

/** Replaces the payment method of the subscription. */
export const ChangePaymentMethodStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangePaymentMethodSettingsPage: { ...notBuilt, initialParams: { navbarTitle: null } },
    ChangePaymentMethodCCDetailsPage: { ...notBuilt, initialParams: { navbarTitle: null } },
  },
});
