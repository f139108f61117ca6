import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Changes the SIM type and the delivery address of the order in progress. */
export const SIMTypeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    EditSIMTypePage: notBuilt,
    EditDeliveryAddressPage: notBuilt,
    EditConfirmDeliveryAddressPage: notBuilt,
  },
});
