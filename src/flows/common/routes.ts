import { page } from '../../navigator/navigators';
import { AddressInputStack } from './address/AddressInputStack';
import { DynamicListSelectPage } from './address/DynamicListSelectPage';
import { SimCardInfoPage } from './sim/SimCardInfoPage';

/** Where the pages lie that several flows open. */
export const commonRoutes = {
  /** Over everything. */
  overAll: {
    AddressInputStack,
    DynamicListSelectPage: page(() => DynamicListSelectPage),
    SimCardInfoPage: page(() => SimCardInfoPage),
  },
};
