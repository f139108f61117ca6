import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { ResetPasswordEmailInputStack } from './ResetPasswordEmailInputStack';
import { LoginPage } from './signIn/LoginPage';
import { PINCodePage } from './signIn/PINCodePage';

/** Sign in, unlock with a PIN, ask for a new password. */
export const LoginStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    LoginPage: page(() => LoginPage, { options: { gestureEnabled: true } }), // over the PIN page, a swipe leads back
    PINCodePage: page(() => PINCodePage),
    ResetPasswordEmailInputStack,
  },
});
