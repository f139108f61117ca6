/*
 * Turns triggered actions into calls to the analytics service. A label with an entry in
 * appAnalyticsCalls gets its own call, and others are logged under their own name with the
 * flattened fields.
 */
import {
  Actioner,
  type ActionRecord,
  ErrorActionKeys,
  keyDefs,
  MessagingActionKeys,
  PerformanceActionKeys,
} from '../../base/Actioner';
import * as errorReporter from '../../native/errorReporter';
import { appAnalyticsCalls, logOwnName } from './appAnalyticsCalls';
import { flattenForAnalytics } from './flattenForAnalytics';
import { makeIntegration } from './makeIntegration';

const unheard = { ...ErrorActionKeys, ...PerformanceActionKeys, ...MessagingActionKeys };

async function report(record: ActionRecord) {
  const { label, sensitive } = record.actionKey;
  const fields = sensitive ? undefined : flattenForAnalytics(record);
  try {
    const call = appAnalyticsCalls[label];
    // Awaiting here brings a rejected call into the catch below, along with errors thrown
    // directly.
    await (call ? call(fields!, record) : logOwnName(label, fields));
  } catch (error) {
    // The failure goes to the error reporter and also to whoever listens for ERROR.
    errorReporter.captureException(error);
    Actioner.trigger(keyDefs.ERROR, error);
  }
}

/** User, screens, events and the cart for the app-analytics service. Of sensitive keys it learns the name alone. */
export const AppAnalyticsIntegration = makeIntegration(() => Actioner.addListenerToAllKeysExcluding(unheard, report));
