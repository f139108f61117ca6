import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { ActivateAccountDOBPage } from './keepNumber/ActivateAccountDOBPage';
import { ActivateAccountIDPage } from './keepNumber/ActivateAccountIDPage';
import { ActivateNumberPage } from './keepNumber/ActivateNumberPage';
import { ActivatePlanTypePage } from './keepNumber/ActivatePlanTypePage';
import { ActivatePreviousProviderPage } from './keepNumber/ActivatePreviousProviderPage';

/** The details of the number to keep. */
export const ActivatePlanTypeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ActivateNumberPage: page(() => ActivateNumberPage),
    ActivatePreviousProviderPage: page(() => ActivatePreviousProviderPage),
    ActivatePlanTypePage: page(() => ActivatePlanTypePage),
    ActivateAccountIDPage: page(() => ActivateAccountIDPage),
    ActivateAccountDOBPage: page(() => ActivateAccountDOBPage),
  },
});
