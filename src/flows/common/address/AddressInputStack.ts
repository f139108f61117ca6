import { createStack, page } from '../../../navigator/navigators';
import { transitionConfig } from '../../../navigator/transitions';
import { AddressInputPage } from './AddressInputPage';
import { AddressLookupPage } from './AddressLookupPage';
import { DynamicListSelectPage } from './DynamicListSelectPage';

/** Looks an address up, or takes it by hand. */
export const AddressInputStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    AddressLookupPage: page(() => AddressLookupPage),
    AddressInputPage: page(() => AddressInputPage),
    AddressInputListSelectPage: page(() => DynamicListSelectPage),
  },
});
