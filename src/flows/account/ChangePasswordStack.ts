import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Changes the password. */
export const ChangePasswordStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangePasswordCurrentPasswordPage: { ...notBuilt, initialParams: { navbarTitle: null } },
    ChangePasswordNewPasswordPage: { ...notBuilt, initialParams: { navbarTitle: null } },
  },
});
