import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** The identity check: where it starts and ends. */
export const VerifyIdStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    SetupPage: notBuilt,
    ChooseIdTypePage: notBuilt,
    VerifyingPage: notBuilt,
    VerifyIdErrorModalPage: notBuilt,
  },
});
