import { defineKeys } from './defineKeys';

/** Refer a friend. */
export const RefAFriendActionKeys = defineKeys({
  COPY_RAFCODE: 'open',
  SHARE_RAFCODE: 'open',
});
