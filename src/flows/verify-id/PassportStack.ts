import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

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
