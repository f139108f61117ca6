import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { ReviewProviderInfoAccountIDPage } from './review/ReviewProviderInfoAccountIDPage';
import { ReviewProviderInfoDOBPage } from './review/ReviewProviderInfoDOBPage';
import { ReviewProviderInfoNumberPage } from './review/ReviewProviderInfoNumberPage';
import { ReviewProviderInfoPlanTypePage } from './review/ReviewProviderInfoPlanTypePage';

/** Corrects the porting details after the previous provider refused them. */
export const ReviewProviderInfoStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ReviewProviderInfoNumberPage: page(() => ReviewProviderInfoNumberPage),
    ReviewProviderInfoPlanTypePage: page(() => ReviewProviderInfoPlanTypePage),
    ReviewProviderInfoDOBPage: page(() => ReviewProviderInfoDOBPage),
    ReviewProviderInfoAccountIDPage: page(() => ReviewProviderInfoAccountIDPage),
  },
});
