import { defineKeys } from './defineKeys';

/** From a placed order to an active service. */
export const ActivateFlowActionKeys = defineKeys({
  PORT_ACCOUNT_DOB: 'sensitive',
  PORT_ACCOUNT_ID: 'sensitive',
  PORT_PLAN_TYPE: 'open',
  ACTIVATE_SIM_CARD_NUMBER: 'sensitive',
  ACTIVATE_SUBMIT: 'open',
  ACTIVATE_SUBMIT_FAIL: 'open',
  ACTIVATE_SET_KEEP_NUMBER: 'open',
  ACTIVATE_SET_CURRENT_NUMBER: 'sensitive',
  ACTIVATE_SET_SIM: 'open',
  ACTIVATE_SET_NEW_NUMBER: 'open',
});
