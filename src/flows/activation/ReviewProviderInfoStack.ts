import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { transitionConfig } from '../../navigator/transitions';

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
