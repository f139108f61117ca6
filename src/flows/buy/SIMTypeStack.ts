import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { EditConfirmDeliveryAddressPage } from '../common/address/EditConfirmDeliveryAddressPage';
import { EditDeliveryAddressPage } from '../common/address/EditDeliveryAddressPage';
import { EditSIMTypePage } from './plan/EditSIMTypePage';

/** Changes the SIM type and the delivery address of the order in progress. */
export const SIMTypeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    EditSIMTypePage: page(() => EditSIMTypePage),
    EditDeliveryAddressPage: page(() => EditDeliveryAddressPage),
    EditConfirmDeliveryAddressPage: page(() => EditConfirmDeliveryAddressPage),
  },
});
