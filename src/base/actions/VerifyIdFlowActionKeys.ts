import { defineKeys } from './defineKeys';

/** The identity check. */
export const VerifyIdFlowActionKeys = defineKeys({
  VERIFY_ID_SET_STATE: 'sensitive',
});
