import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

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
