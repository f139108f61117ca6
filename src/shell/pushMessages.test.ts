import { Actioner, keyDefs } from '../base/Actioner';
import * as push from '../native/push';
import type { PushMessage } from '../native/push/types';
import { followPushMessages } from './pushMessages';

jest.mock('../native/push');

test('a pressed message leads somewhere once, however often the root is drawn anew', async () => {
  const followed: unknown[] = [];
  Actioner.addListener(keyDefs.MESSAGE_RECEIVED, ({ message }) => followed.push(message.url));
  let press = (_: PushMessage) => {};
  jest.mocked(push.onNotificationOpened).mockImplementation((listener) => {
    press = listener;
    return () => {};
  });
  const drawRoot = async (startedBy: PushMessage | null) => {
    jest.mocked(push.getInitialNotification).mockResolvedValue(startedBy);
    followPushMessages(Promise.resolve());
    await new Promise(setImmediate);
  };
  const message = (messageId: string) => ({ messageId, data: { url: `https://tarvel.example/${messageId}` } });

  await drawRoot(message('first'));
  press(message('second'));
  await drawRoot(message('second'));
  press(message('third'));
  await drawRoot(null);
  expect(followed).toEqual(['first', 'second', 'third'].map((id) => `https://tarvel.example/${id}`));
});
