/*
 * Reports chosen actions to the attribution service. The labels in two tables decide which keys
 * are heard: one table needs a content object, the other does without. For each record a content
 * object is requested first, then the calls without content run, then the event is logged on the
 * content and the content is released.
 */
import { Actioner, type ActionRecord, keyDefs } from '../../base/Actioner';
import { createContent, openURL, setIdentity } from '../../native/attribution';
import type { ContentObject } from '../../native/attribution/types';
import { clone } from './clone';
import { makeIntegration } from './makeIntegration';

const viewedPages: string[] = ['BuyPlanSummaryPage', 'BuySwitchPlanSummaryPage', 'TabHome'];
const openedMessages = ['NOTIFICATION_OPENED_APP_MESSAGE', 'INITIAL_MESSAGE'];

/**
 * The result may be a promise or a plain value such as false; the report awaits either.
 */
type Call = (record: ActionRecord, content: ContentObject) => unknown;
const event =
  (name: string): Call =>
  (_, content) =>
    content.logEvent(name);

/** What needs no content goes on when there is none. */
const callsWithoutContent: Partial<Record<string, (record: ActionRecord) => void>> = {
  MESSAGE_RECEIVED({ type, message }) {
    // Messages of other types, such as those arriving in the foreground, open nothing.
    if (openedMessages.includes(type) && message?.url) openURL(message.url);
  },
  BUY_SET_ACCOUNT_ID: ({ value }) => setIdentity(value.toString()),
};

const calls: Partial<Record<string, Call>> = {
  // For other pages this gives false and logs nothing, though a content object has been made by
  // then and is still released.
  NAVIGATE: ({ routeName }, content) => viewedPages.includes(routeName) && content.logStandardEvent('view item'),
  BUY_SET_CREDIT_CARD: (_, content) => content.logStandardEvent('add payment info'),
  BUY_SUCCESS: (_, content) => content.logStandardEvent('purchase'),
  BUY_INITIATE_PURCHASE: (_, content) => content.logStandardEvent('initiate purchase'),
  BUY_SET_EMAIL: event('SUBSCRIBE'),
  // The login event is awaited first, so the identity is set only once that call has succeeded.
  async LOGIN_SUCCESS({ accountId }, content) {
    await content.logEvent('LOGIN');
    if (accountId) setIdentity(accountId.toString());
  },
  USE_ADD_INTL_ROAMING: event('USE_ADD_INTL_ROAMING'),
  USE_ADD_IDD: event('USE_ADD_IDD'),
  ACTIVATE_SIM_CARD_NUMBER: event('ACTIVATE_SIM_CARD_NUMBER'),
  ACTIVATE_SUBMIT: event('PORT_SUBMIT'),
};

/**
 * Derived from the tables, so a new entry in either is enough for its key to be heard.
 */
const heard = Object.values(keyDefs).filter(({ label }) => label in calls || label in callsWithoutContent);

/** What a key is about. Of sensitive keys the service learns nothing but the event. */
const contentOf = ({ actionKey, branchContentParams }: ActionRecord) =>
  actionKey.sensitive || !branchContentParams ? {} : clone(branchContentParams);

async function report(record: ActionRecord) {
  const { label } = record.actionKey;
  try {
    const making = createContent('branchBuo', contentOf(record));
    // Waits until the attempt has ended, whether it worked or not, without throwing. A failure
    // surfaces at the second await of the same promise, after the calls that need no content.
    await making.catch(() => {});
    callsWithoutContent[label]?.(record);
    const content = await making;
    try {
      await calls[label]?.(record, content);
    } finally {
      // Runs even when the event fails, so the content isn't left behind; the error then goes on
      // to the outer catch.
      content.release();
    }
  } catch (error) {
    Actioner.trigger(keyDefs.ERROR, error);
  }
}

/** The steps that tell which advertisement or link brought a customer, and the links of push messages. */
export const AttributionIntegration = makeIntegration(() => Actioner.addListenerToKeys(heard)(report));
