import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** The form of an Australian passport. */
export const PassportStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    DocumentNumberPage: notBuilt,
    NamePage: notBuilt,
    DOBPage: notBuilt,
    ReviewPage: notBuilt,
    VerifyingPage: notBuilt,
  },
});
