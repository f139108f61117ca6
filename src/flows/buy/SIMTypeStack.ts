import { createStack, page } from '../../shell/navigator/navigators';
import { transitionConfig } from '../../shell/navigator/transitions';
import { EditConfirmDeliveryAddressPage } from './address/EditConfirmDeliveryAddressPage';
import { EditDeliveryAddressPage } from './address/EditDeliveryAddressPage';
import { EditSIMTypePage } from './address/EditSIMTypePage';

/** Changes the SIM type and the delivery address of the order in progress. */
export const SIMTypeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    EditSIMTypePage: page(() => EditSIMTypePage),
    EditDeliveryAddressPage: page(() => EditDeliveryAddressPage),
    EditConfirmDeliveryAddressPage: page(() => EditConfirmDeliveryAddressPage),
  },
});
