import { defineKeys } from './defineKeys';

/** What happens to the app and the sign-in as a whole. */
export const GenericActionKeys = defineKeys({
  APP_STARTED: 'open',
  EMAIL_VERIFIED: 'open',
  EMAIL_RESEND: 'open',
  EMAIL_UPDATE: 'open',
  LOGOUT: 'open',
  APP_RESET: 'open',
  LOGIN_SUCCESS: 'open',
  LOGIN_FAILURE: 'open',
  SET_BRAZE_ID: 'open',
  PAGE_VISIT: 'open',
});
