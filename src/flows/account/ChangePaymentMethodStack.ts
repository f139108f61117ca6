import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Replaces the payment method of the subscription. */
export const ChangePaymentMethodStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangePaymentMethodSettingsPage: { ...notBuilt, initialParams: { navbarTitle: null } },
    ChangePaymentMethodCCDetailsPage: { ...notBuilt, initialParams: { navbarTitle: null } },
  },
});
