import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Takes a promo code. */
export const PromoCodeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    PromoCodeInputPage: notBuilt,
    PromoCodeSuccessPage: notBuilt,
  },
});
