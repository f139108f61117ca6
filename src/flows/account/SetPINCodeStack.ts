import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Offers biometric unlock and a PIN. */
export const SetPINCodeStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    SetBioAuthModalPage: notBuilt,
    SetPINCodeInfoPage: notBuilt,
    SetPINCodeInputPage: notBuilt,
    SetPINCodeSuccessPage: notBuilt,
  },
});
