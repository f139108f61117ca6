import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { transitionConfig } from '../../navigator/transitions';

/** Changes the password. */
export const ChangePasswordStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ChangePasswordCurrentPasswordPage: { ...notBuilt, initialParams: { navbarTitle: null } },
    ChangePasswordNewPasswordPage: { ...notBuilt, initialParams: { navbarTitle: null } },
  },
});
