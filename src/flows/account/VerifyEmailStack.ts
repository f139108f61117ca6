import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { EmailUpdatedConfirmationPage } from '../common/EmailUpdatedConfirmationPage';
import { EmailCheckPage } from './email/EmailCheckPage';
import { EmailUpdatePage } from './email/EmailUpdatePage';

/** Verifies the e-mail address given at purchase. */
export const VerifyEmailStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    EmailCheckPage: page(() => EmailCheckPage),
    EmailUpdatePage: page(() => EmailUpdatePage),
    EmailUpdatedConfirmationPage: page(() => EmailUpdatedConfirmationPage),
  },
});
