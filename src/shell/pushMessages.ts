import { Actioner, keyDefs } from '../base/Actioner';
import * as errorReporter from '../native/errorReporter';
import { getInitialNotification, onMessage, onNotificationOpened } from '../native/push';
import type { PushMessage } from '../native/push/types';

type MessageType = 'BACKGROUND_MESSAGE' | 'FOREGROUND_MESSAGE' | 'NOTIFICATION_OPENED_APP_MESSAGE' | 'INITIAL_MESSAGE';

/** Tells the app of a push message. One without data is only there to be read. */
export function sendNotification({ data }: PushMessage, type: MessageType) {
  if (data) Actioner.trigger(keyDefs.MESSAGE_RECEIVED, { message: data, type });
}

/** Follows push messages while the app has a screen. Returns the way to stop. */
export function followPushMessages(integrationsStarted: Promise<unknown>) {
  // What the customer has pressed leads somewhere, and only the integrations know where: it waits for them.
  const sendLater = (type: MessageType) => async (message: PushMessage) => {
    await integrationsStarted;
    sendNotification(message, type);
  };
  const stopMessages = onMessage((message) => sendNotification(message, 'FOREGROUND_MESSAGE'));
  const stopOpened = onNotificationOpened(sendLater('NOTIFICATION_OPENED_APP_MESSAGE'));
  getInitialNotification()
    .then((message) => message && sendLater('INITIAL_MESSAGE')(message))
    .catch(errorReporter.captureException);
  return () => {
    stopMessages();
    stopOpened();
  };
}
