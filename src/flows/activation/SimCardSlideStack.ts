import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Scans or types the SIM number. */
export const SimCardSlideStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    SimCardScanPage: notBuilt,
    SimCardInputPage: notBuilt,
  },
});
