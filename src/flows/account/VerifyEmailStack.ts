import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Verifies the e-mail address given at purchase. */
export const VerifyEmailStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    EmailCheckPage: notBuilt,
    EmailUpdatePage: notBuilt,
    EmailUpdatedConfirmationPage: notBuilt,
  },
});
