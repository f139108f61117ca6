import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';

/** Tells the analytics services which page of the review has opened. */
export const useReviewStep = (page: string) =>
  useOnOpen(() => AnalyticsContext.getState().logFormStep(FormsNamesEnum.APP_PORTING__START_SWITCH, page));
