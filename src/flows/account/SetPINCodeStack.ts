import { AppTexts } from '../../base/AppTexts';
import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { SetBioAuthModalPage } from './pin/SetBioAuthModalPage';
import { SetPINCodeInputPage } from './pin/SetPINCodeInputPage';
import { SetPINCodeModalPage } from './pin/SetPINCodeModalPage';

/** Offers biometric unlock and a PIN. */
export const SetPINCodeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    SetBioAuthModalPage: page(() => SetBioAuthModalPage),
    SetPINCodeInfoPage: page(() => SetPINCodeModalPage, {
      initialParams: {
        title: AppTexts.PMP_Set_Title,
        subtitle: AppTexts.PMP_Set_Subtitle,
        primaryButton: AppTexts.PMP_Set_PrimaryButton,
        secondaryButton: AppTexts.PMP_Set_SecondaryButton,
      },
    }),
    SetPINCodeInputPage: page(() => SetPINCodeInputPage),
    SetPINCodeSuccessPage: page(() => SetPINCodeModalPage, {
      initialParams: {
        title: AppTexts.PMP_Success_Title,
        subtitle: AppTexts.PMP_Success_Subtitle,
        primaryButton: AppTexts.PMP_Success_PrimaryButton,
      },
    }),
  },
});
