import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';
import { ResetPasswordEmailInputStack } from './ResetPasswordEmailInputStack';

/** Sign in, unlock with a PIN, ask for a new password. */
export const LoginStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    LoginPage: notBuilt,
    PINCodePage: notBuilt,
    ResetPasswordEmailInputStack,
  },
});
