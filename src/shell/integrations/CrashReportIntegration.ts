import { Actioner } from '../../base/Actioner';
import { recordError } from '../../native/crashReports';
import { makeIntegration } from './makeIntegration';

/** Each failure leaves a record with the crash service, without its details. */
export const CrashReportIntegration = makeIntegration(() =>
  Actioner.addListenerToErrorKeys(() => {
    try {
      recordError(new Error('Mobile App Error'));
    } catch {
      // Raising this one, too, would never end.
    }
  }),
);
