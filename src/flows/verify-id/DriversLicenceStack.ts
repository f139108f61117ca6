import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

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
