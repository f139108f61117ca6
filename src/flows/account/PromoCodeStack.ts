import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { PromoCodeInputPage } from './promo/PromoCodeInputPage';
import { PromoCodeSuccessPage } from './promo/PromoCodeSuccessPage';

/** Takes a promo code. */
export const PromoCodeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    PromoCodeInputPage: page(() => PromoCodeInputPage),
    PromoCodeSuccessPage: page(() => PromoCodeSuccessPage),
  },
});
