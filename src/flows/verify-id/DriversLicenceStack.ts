import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

/** The form of a state driver licence. */
export const DriversLicenceStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ChooseStatePage: notBuilt,
    LicenceNumberPage: notBuilt,
    CardNumberPage: notBuilt,
    NamePage: notBuilt,
    DOBPage: notBuilt,
    ReviewPage: notBuilt,
    VerifyingPage: notBuilt,
  },
});
