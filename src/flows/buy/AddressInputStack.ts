import { createStack, page } from '../../shell/navigator/navigators';
import { transitionConfig } from '../../shell/navigator/transitions';
import { AddressInputPage } from './address/AddressInputPage';
import { AddressLookupPage } from './address/AddressLookupPage';
import { DynamicListSelectPage } from './address/DynamicListSelectPage';

/** Looks an address up, or takes it by hand. */
export const AddressInputStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    AddressLookupPage: page(() => AddressLookupPage),
    AddressInputPage: page(() => AddressInputPage),
    AddressInputListSelectPage: page(() => DynamicListSelectPage),
  },
});
