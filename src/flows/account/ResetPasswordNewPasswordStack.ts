import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { ResetPasswordNewPasswordPage } from './password/ResetPasswordNewPasswordPage';
import { ResetPasswordResultPage } from './password/ResetPasswordResultPage';

/** Opened by the link of the password-reset e-mail. */
export const ResetPasswordNewPasswordStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ResetPasswordNewPasswordPage: page(() => ResetPasswordNewPasswordPage),
    ResetPasswordSuccessPage: page(() => ResetPasswordResultPage),
    ResetPasswordFailurePage: page(() => ResetPasswordResultPage),
  },
});
