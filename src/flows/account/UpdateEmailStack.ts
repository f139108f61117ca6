import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Changes the e-mail address of an active customer. */
export const UpdateEmailStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    UpdateEmailInputPage: notBuilt,
    UpdateEmailSuccessPage: notBuilt,
    UpdateEmailCheckPage: notBuilt,
  },
});
