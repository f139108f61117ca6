import { defineKeys } from './defineKeys';

/** Push messages. */
export const MessagingActionKeys = defineKeys({
  PUSH_NOTIFICATIONS_ACCEPTED: 'sensitive',
  MESSAGE_RECEIVED: 'sensitive',
});
