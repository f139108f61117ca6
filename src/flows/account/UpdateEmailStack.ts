import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { UpdateEmailCheckPage } from './email/UpdateEmailCheckPage';
import { UpdateEmailInputPage } from './email/UpdateEmailInputPage';
import { UpdateEmailSuccessPage } from './email/UpdateEmailSuccessPage';

/** Changes the e-mail address of an active customer. */
export const UpdateEmailStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    UpdateEmailInputPage: page(() => UpdateEmailInputPage),
    UpdateEmailSuccessPage: page(() => UpdateEmailSuccessPage),
    UpdateEmailCheckPage: page(() => UpdateEmailCheckPage),
  },
});
