import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { transitionConfig } from '../../navigator/transitions';

/** The details of the number to keep. */
export const ActivatePlanTypeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ActivateNumberPage: notBuilt,
    ActivatePreviousProviderPage: notBuilt,
    ActivatePlanTypePage: notBuilt,
    ActivateAccountIDPage: notBuilt,
    ActivateAccountDOBPage: notBuilt,
  },
});
