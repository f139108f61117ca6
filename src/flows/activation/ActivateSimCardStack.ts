import { createStack } from '../../navigator/navigators';
import { modalStackTransitionConfig } from '../../navigator/transitions';
import { SimCardSlideStack } from './SimCardSlideStack';

/** The SIM pages, rising over the home. */
export const ActivateSimCardStack = createStack({
  screenOptions: modalStackTransitionConfig,
  screens: { SimCardSlideStack },
});
