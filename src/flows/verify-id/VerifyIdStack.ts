import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { BackgroundPositionEnum } from '../../ui/background/positions';
import { VerifyingPage } from './outcome/VerifyingPage';
import { ChooseIdTypePage } from './start/ChooseIdTypePage';
import { SetupPage } from './start/SetupPage';
import { VerifyIdErrorModalPage } from './start/VerifyIdErrorModalPage';

/** The identity check: where it starts and ends. */
export const VerifyIdStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    SetupPage: page(() => SetupPage),
    ChooseIdTypePage: page(() => ChooseIdTypePage, {
      initialParams: { backgroundPosition: BackgroundPositionEnum.NORMAL_FIELD },
    }),
    VerifyingPage: page(() => VerifyingPage),
    VerifyIdErrorModalPage: page(() => VerifyIdErrorModalPage),
  },
});
