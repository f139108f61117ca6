import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { transitionConfig } from '../../shell/navigator/transitions';

/** Corrects the porting details after the previous provider refused them. */
export const ReviewProviderInfoStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ReviewProviderInfoNumberPage: notBuilt,
    ReviewProviderInfoPlanTypePage: notBuilt,
    ReviewProviderInfoDOBPage: notBuilt,
    ReviewProviderInfoAccountIDPage: notBuilt,
  },
});
