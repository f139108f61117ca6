import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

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
