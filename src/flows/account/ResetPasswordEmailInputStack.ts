import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** Asks for the e-mail that resets a forgotten password. */
export const ResetPasswordEmailInputStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ResetPasswordPage: notBuilt,
    ResetPasswordConfirmationPage: notBuilt,
  },
});
