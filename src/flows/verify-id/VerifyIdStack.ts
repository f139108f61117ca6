import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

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
