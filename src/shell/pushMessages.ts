import { Actioner, keyDefs } from '../base/Actioner';
import * as errorReporter from '../native/errorReporter';
import { getInitialNotification, onMessage, onNotificationOpened } from '../native/push';
import type { PushMessage } from '../native/push/types';

type MessageType = 'BACKGROUND_MESSAGE' | 'FOREGROUND_MESSAGE' | 'NOTIFICATION_OPENED_APP_MESSAGE' | 'INITIAL_MESSAGE';

/** Tells the app of a push message. One without data is only there to be read. */
export function sendNotification({ data }: PushMessage, type: MessageType) {
  if (data) Actioner.trigger(keyDefs.MESSAGE_RECEIVED, { message: data, type });
}

/** Phones tell of a pressed message once more, as the one that started the app, when the root is drawn anew. */
let lastPressed: string | undefined;

/** Follows push messages while the app has a screen. Returns the way to stop. */
export function followPushMessages(integrationsStarted: Promise<unknown>) {
  // A pressed message waits for the integrations: `AttributionIntegration` opens its link.
  const followPressed = (type: MessageType) => async (message: PushMessage | null) => {
    await integrationsStarted;
    if (!message || (message.messageId && message.messageId === lastPressed)) return;
    lastPressed = message.messageId;
    sendNotification(message, type);
  };
  const stopMessages = onMessage((message) => sendNotification(message, 'FOREGROUND_MESSAGE'));
  const followOpened = followPressed('NOTIFICATION_OPENED_APP_MESSAGE');
  const stopOpened = onNotificationOpened((message) => {
    void followOpened(message);
    // Android keeps it as the one that started the app, too. Left there, it would hide the next one from a new root.
    getInitialNotification().catch(errorReporter.captureException);
  });
  getInitialNotification().then(followPressed('INITIAL_MESSAGE')).catch(errorReporter.captureException);
  return () => {
    stopMessages();
    stopOpened();
  };
}
