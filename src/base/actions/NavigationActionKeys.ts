import { defineKeys } from './defineKeys';

/** Moves between pages, and links that leave the app. */
export const NavigationActionKeys = defineKeys({
  NAVIGATE: 'open',
  POP: 'open',
  LINK_OPEN: 'open',
});
