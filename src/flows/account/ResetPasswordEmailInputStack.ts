import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { ResetPasswordPage } from './password/ResetPasswordPage';
import { ResetPasswordResultPage } from './password/ResetPasswordResultPage';

/** Asks for the e-mail that resets a forgotten password. */
export const ResetPasswordEmailInputStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ResetPasswordPage: page(() => ResetPasswordPage),
    ResetPasswordConfirmationPage: page(() => ResetPasswordResultPage),
  },
});
