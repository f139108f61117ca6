import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { transitionConfig } from '../../navigator/transitions';

/** Changes the order before activation. */
export const ChangeOrderStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangeOrderPage: notBuilt,
    ChangeOrderTypeNumberPage: notBuilt,
    ChangeOrderTypeConfirmPage: notBuilt,
    ChangeOrderToPlasticPage: { ...notBuilt, initialParams: { journeyType: 'esim_physical_change_mind' } },
    ChangeOrderToPlasticProcessingPage: notBuilt,
    ChangeOrderProcessingPage: notBuilt,
  },
});
