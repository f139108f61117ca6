import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** Installs the eSIM on this phone. */
export const ESIMSetupStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ESIMBeforeStartPage: notBuilt,
    ESIMConfirmationCodePage: notBuilt,
    ESIMProcessingPage: notBuilt,
  },
});
