/*
 * Plays a phone that reports pressed messages in two ways, to a listener and as the message of the
 * start, and records which addresses reach the rest of the app. The listener and the kept message
 * are shared between the helpers, so the calls at the end form one story and depend on their
 * order.
 */
import { Actioner, keyDefs } from '../base/Actioner';
import * as push from '../native/push';
import type { PushMessage } from '../native/push/types';
import { followPushMessages } from './pushMessages';

jest.mock('../native/push');

test('a pressed message leads somewhere once, however often the root is drawn anew', async () => {
  const followed: unknown[] = [];
  Actioner.addListener(keyDefs.MESSAGE_RECEIVED, ({ message }) => followed.push(message.url));
  let listener = (_: PushMessage) => {};
  jest.mocked(push.onNotificationOpened).mockImplementation((given) => {
    listener = given;
    return () => {};
  });
  // A message that was pressed while the app ran is kept until it is asked for, and comes before the one of the start.
  let kept: PushMessage | null = null;
  // Keeps the message before telling the listener, because the listener asks for the kept one at
  // once and thereby clears it.
  const press = (pressed: PushMessage) => {
    kept = pressed;
    listener(pressed);
  };
  const drawRoot = async (startedBy: PushMessage | null) => {
    jest.mocked(push.getInitialNotification).mockImplementation(async () => {
      const given = kept ?? startedBy;
      kept = null;
      return given;
    });
    followPushMessages(Promise.resolve());
    // Lets the waiting promise callbacks run, so that the message has been followed or dropped
    // before the next step.
    await new Promise(setImmediate);
  };
  const message = (messageId: string) => ({ messageId, data: { url: `https://tarvel.example/${messageId}` } });

  // 'second' comes again with the new root and is dropped by its id. Had 'third' not been cleared
  // when it was pressed, the next root would get it again in place of 'fourth'.
  await drawRoot(message('first'));
  press(message('second'));
  await drawRoot(message('second'));
  press(message('third'));
  await drawRoot(message('fourth'));
  await drawRoot(null);
  expect(followed).toEqual(['first', 'second', 'third', 'fourth'].map((id) => `https://tarvel.example/${id}`));
});
