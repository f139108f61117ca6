import { defineKeys } from './defineKeys';

/** What the customer presses, submits and gets wrong. */
export const AnalyticsActionKeys = defineKeys({
  CTA_CLICK: 'open',
  CONTACT_US: 'open',
  FAQ_OPEN: 'open',
  UNLOCK: 'open',
  PROFILE_SETTINGS: 'open',
  FORM_SUBMIT_SUCCESS: 'open',
  FORM_ERROR: 'open',
  FORM_FIELD_VALIDATE_ERROR: 'open',
  APP_BACKGROUND: 'open',
  APP_FOREGROUND: 'open',
  SERVICE_STATUS: 'open',
  ACCOUNT_STATUS: 'open',
  TAB_BAR_NAVIGATE: 'open',
  CHANGE_PLAN: 'open',
});
