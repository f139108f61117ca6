import { AppTexts } from '../../base/AppTexts';
import { page } from '../../navigator/navigators';
import { ChangePasswordStack } from './ChangePasswordStack';
import { ChangePaymentMethodStack } from './ChangePaymentMethodStack';
import { ChangeResultPage } from './ChangeResultPage';
import { OTPCodeInputModalPage } from './code/OTPCodeInputModalPage';
import { ActivateEmailVerifiedPage } from './email/ActivateEmailVerifiedPage';
import { UseEmailVerifiedPage } from './email/UseEmailVerifiedPage';
import { PromoCodeStack } from './PromoCodeStack';
import { SecurityPage } from './pin/SecurityPage';
import { NotificationsPage } from './profile/NotificationsPage';
import { ProfilePage } from './profile/ProfilePage';
import { ResetPasswordNewPasswordStack } from './ResetPasswordNewPasswordStack';
import { SetPINCodeStack } from './SetPINCodeStack';
import { UpdateEmailStack } from './UpdateEmailStack';
import { VerifyEmailStack } from './VerifyEmailStack';

/** Where the pages of this flow lie. */
export const accountRoutes = {
  /** Under the header of the home. */
  home: {
    ChangePasswordStack,
    ChangePaymentMethodStack,
    ProfilePage: page(() => ProfilePage, { initialParams: { navbarTitle: AppTexts.PP_NavbarTitle } }),
    NotificationsPage: page(() => NotificationsPage, { initialParams: { navbarTitle: AppTexts.NP_NavbarTitle } }),
    SecurityPage: page(() => SecurityPage, { initialParams: { navbarTitle: AppTexts.SP_NavbarTitle } }),
  },
  /** Over that header, in the signed-in area. */
  overHome: {
    ChangePaymentMethodSuccessPage: page(() => ChangeResultPage),
    PayPalSuccessPage: page(() => ChangeResultPage),
    ChangePaymentMethodFailedPage: page(() => ChangeResultPage),
    ChangePasswordSuccessPage: page(() => ChangeResultPage),
    ChangePasswordFailurePage: page(() => ChangeResultPage),
  },
  /** Over everything. */
  overAll: {
    ActivateEmailVerifiedPage: page(() => ActivateEmailVerifiedPage),
    PromoCodeStack,
    VerifyEmailStack,
    SetPINCodeStack,
    UpdateEmailStack,
    ResetPasswordNewPasswordStack,
    UseEmailVerifiedPage: page(() => UseEmailVerifiedPage),
    OTPCodeInputModalPage: page(() => OTPCodeInputModalPage),
  },
};
