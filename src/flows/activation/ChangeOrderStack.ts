import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { ChangeOrderPage } from './changeOrder/ChangeOrderPage';
import { ChangeOrderProcessingPage } from './changeOrder/ChangeOrderProcessingPage';
import { ChangeOrderTypeConfirmPage } from './changeOrder/ChangeOrderTypeConfirmPage';
import { ChangeOrderTypeNumberPage } from './changeOrder/ChangeOrderTypeNumberPage';
import { ConfirmReplacementSIMPage } from './swap/ConfirmReplacementSIMPage';
import { ReplacementSIMProcessingPage } from './swap/ReplacementSIMProcessingPage';

/** Changes the order before activation. */
export const ChangeOrderStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangeOrderPage: page(() => ChangeOrderPage),
    ChangeOrderTypeNumberPage: page(() => ChangeOrderTypeNumberPage),
    ChangeOrderTypeConfirmPage: page(() => ChangeOrderTypeConfirmPage),
    ChangeOrderToPlasticPage: page(() => ConfirmReplacementSIMPage, {
      initialParams: { journeyType: 'esim_physical_change_mind' },
    }),
    ChangeOrderToPlasticProcessingPage: page(() => ReplacementSIMProcessingPage),
    ChangeOrderProcessingPage: page(() => ChangeOrderProcessingPage),
  },
});
