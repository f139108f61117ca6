import type { PortingDetails } from '../../../client/adapters/activate';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { Success } from '../../../models/SDKModels';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/** Whether the switch goes on, as it does once corrected details have arrived. */
async function isUnderWay() {
  const service = await ActivateContext.getState().getService();
  return service.isOk() && service.getSuccess().isActivationInProgress && !service.getSuccess().isPortingFailed;
}

/** Sends the corrected details of a number that the previous provider didn't recognise. */
export async function resubmitPort(details: PortingDetails) {
  const result = await currentClient().resubmitPortRequest(details);
  if ((await fateOf(result, isUnderWay)) !== 'done') return result;
  await ActivateContext.getState().hydrate();
  return Success(true as const);
}
