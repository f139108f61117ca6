import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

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
