import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** The form of a foreign passport. */
export const ForeignPassportStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    DocumentDetailsPage: notBuilt,
    NamePage: notBuilt,
    DOBPage: notBuilt,
    ReviewPage: notBuilt,
    VerifyingPage: notBuilt,
  },
});
