import { defineKeys } from './defineKeys';

/** Changes to an active service. */
export const UseFlowActionKeys = defineKeys({
  USE_ADD_INTL_ROAMING: 'open',
  USE_ADD_IDD: 'open',
  USE_ADD_DATA: 'open',
  USE_PAUSE_PLAN: 'open',
  USE_RESUME_PLAN: 'open',
  USE_CANCEL_PLAN: 'open',
  USE_UPDATE_CREDIT_CARD: 'sensitive',
  USE_REPURCHASE: 'open',
});
