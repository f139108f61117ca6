import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** The form of a Medicare card. */
export const MedicareStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ChooseCardPage: notBuilt,
    CardNumberPage: notBuilt,
    NamePage: notBuilt,
    ReviewPage: notBuilt,
    VerifyingPage: notBuilt,
  },
});
