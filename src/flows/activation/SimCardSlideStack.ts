import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { BackgroundPositionEnum } from '../../ui/background/positions';
import { SimCardInputPage } from '../common/sim/SimCardInputPage';
import { SimCardScanPage } from '../common/sim/SimCardScanPage';

/** Scans or types the SIM number. */
export const SimCardSlideStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    SimCardScanPage: page(() => SimCardScanPage),
    SimCardInputPage: page(() => SimCardInputPage, {
      initialParams: { backgroundPosition: BackgroundPositionEnum.DEEP_FIELD },
    }),
  },
});
