import { Actioner } from '../../base/Actioner';
import { recordError } from '../../native/crashReports';
import { makeIntegration } from './makeIntegration';

/** Each failure leaves a record with the crash service, whose title says what failed. */
export const CrashReportIntegration = makeIntegration(() =>
  Actioner.addListenerToErrorKeys(({ name, message, response, statusCode }) => {
    try {
      const title = [name, message, response?.status ?? statusCode].filter(Boolean).join(', ');
      recordError(new Error('Mobile App Error'), title);
    } catch {
      // Raising this one, too, would never end.
    }
  }),
);
