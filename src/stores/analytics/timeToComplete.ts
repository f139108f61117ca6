import { AnalyticsContext } from './AnalyticsContext';

/** The seconds since the form was started, as the analytics services take them: a number and a text. */
export function timeToComplete() {
  const time_to_complete = (Date.now() - AnalyticsContext.getState().formStartTime) / 1000;
  return { time_to_complete, time_to_complete_cd: String(time_to_complete) };
}
