import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Looks an address up, or takes it by hand. */
export const AddressInputStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    AddressLookupPage: notBuilt,
    AddressInputPage: notBuilt,
    AddressInputListSelectPage: notBuilt,
  },
});
