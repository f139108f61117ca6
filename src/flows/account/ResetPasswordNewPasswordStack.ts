import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

/** Opened by the link of the password-reset e-mail. */
export const ResetPasswordNewPasswordStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ResetPasswordNewPasswordPage: notBuilt,
    ResetPasswordSuccessPage: notBuilt,
    ResetPasswordFailurePage: notBuilt,
  },
});
