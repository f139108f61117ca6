import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

/** Installs the eSIM on this phone. */
export const ESIMSetupStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ESIMBeforeStartPage: notBuilt,
    ESIMConfirmationCodePage: notBuilt,
    ESIMProcessingPage: notBuilt,
  },
});
