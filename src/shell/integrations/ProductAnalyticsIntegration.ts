/*
 * Reports the keys of six action groups to product analytics under their own labels, with
 * flattened fields. The account key sets the user id instead of logging an event.
 */
import {
  Actioner,
  type ActionRecord,
  ActivateFlowActionKeys,
  BuyFlowActionKeys,
  GenericActionKeys,
  keyDefs,
  RefAFriendActionKeys,
  UseFlowActionKeys,
  VerifyIdFlowActionKeys,
} from '../../base/Actioner';
import { AppConfig } from '../../base/AppConfig';
import * as productAnalytics from '../../native/productAnalytics';
import { flattenForAnalytics } from './flattenForAnalytics';
import { makeIntegration } from './makeIntegration';

const heard = {
  ...GenericActionKeys,
  ...VerifyIdFlowActionKeys,
  ...BuyFlowActionKeys,
  ...ActivateFlowActionKeys,
  ...UseFlowActionKeys,
  ...RefAFriendActionKeys,
};

const reportError = (error: unknown) => Actioner.trigger(keyDefs.ERROR, error);

/**
 * Both calls are awaited inside the try, because a rejection would otherwise escape the catch.
 */
async function report(record: ActionRecord) {
  const { label, sensitive } = record.actionKey;
  try {
    if (label === keyDefs.BUY_SET_ACCOUNT_ID.label) await productAnalytics.setUserId(record.value.toString());
    else await productAnalytics.logEvent(label, sensitive ? undefined : flattenForAnalytics(record));
  } catch (error) {
    reportError(error);
  }
}

/** The customer's way through the flows, one event for each key. Of sensitive keys the service learns the name alone. */
export const ProductAnalyticsIntegration = makeIntegration(() => {
  // Nothing waits for the service to start: the listeners are registered at once, and a failed
  // start is raised as ERROR.
  productAnalytics.start(AppConfig.AMPLITUDE_API_KEY).catch(reportError);
  return Actioner.addListenerToKeys(heard)(report);
});
