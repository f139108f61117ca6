/*
 * Decides by the first case that applies: no usable dashboard state, then a port, then an eSIM,
 * then any other SIM.
 */
import { OrderTypeEnum, SIMTypeEnum } from '../../base/AppEnums';
import type { ActivateState, Order } from '../../models/SDKModels';

/** Whether the home before activation offers to change the order. */
export function canChangeOrder({ simType }: Order, state: ActivateState) {
  const dashboardState = state.dashboardStateEnum;
  if (!dashboardState || dashboardState === 'ERROR_FATAL') return false;
  // Ahead of the SIM type: an eSIM order whose port is in progress gives false here, even with
  // `isSimCardScanned` unset.
  if (state.orderType === OrderTypeEnum.PORT_NUMBER) {
    const { isPortingCompleted, isPortingInProgress, isPrePortInProgress, isPrePortCompleted } = state;
    return !(isPortingCompleted || isPortingInProgress || isPrePortInProgress || isPrePortCompleted);
  }
  if (simType === SIMTypeEnum.ESIM) return !state.isSimCardScanned;
  return !(state.isActivationInProgress || state.isActivationCompleted || state.isActivationFailed);
}
