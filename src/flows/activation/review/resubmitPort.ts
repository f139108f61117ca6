import type { PortingDetails } from '../../../client/adapters/activate';
import { currentClient } from '../../../client/currentClient';
import { settled } from '../../../client/fateOf';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/** Whether the switch goes on, as it does once corrected details have arrived. */
async function isUnderWay() {
  const service = await ActivateContext.getState().getService();
  return service.isOk() && service.getSuccess().isActivationInProgress && !service.getSuccess().isPortingFailed;
}

/** Sends the corrected details of a number that the previous provider didn't recognise. */
export async function resubmitPort(details: PortingDetails) {
  const result = await settled(await currentClient().resubmitPortRequest(details), isUnderWay);
  if (result.isOk()) await ActivateContext.getState().hydrate();
  return result;
}
