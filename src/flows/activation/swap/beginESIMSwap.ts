import { ESIMAllocateTypeEnum, ESIMReplacementStatusEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { mayHaveWorked } from '../../../client/failureKinds';
import { settled } from '../../../client/fateOf';
import type { Result } from '../../../models/SDKModels';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { canCancelSwap } from './swapRules';

export type SwapToESIM = SWAPTypeEnum.ESIM2ESIM | SWAPTypeEnum.PLASTIC2ESIM;

/** How the order notes the swap. */
const statuses: Record<SwapToESIM, ESIMReplacementStatusEnum> = {
  [SWAPTypeEnum.ESIM2ESIM]: ESIMReplacementStatusEnum.SETUP_NO_REMOVAL,
  [SWAPTypeEnum.PLASTIC2ESIM]: ESIMReplacementStatusEnum.SETUP_WITH_REMOVAL,
};

/** Gets a new eSIM for the number. Without one there is no swap, and the current SIM keeps working. */
export async function beginESIMSwap(journey: SwapToESIM): Promise<Result<unknown>> {
  const { currentSession, getOrder, allocateESIM, cancelSIMSwap, updateESIMReplacementStatus, hydrate } =
    OrderContext.getState();
  const session = currentSession();
  const status = statuses[journey];
  const ended = await cancelSIMSwap(journey, session);
  // Carried out late, this request would end the new swap. A 500 may only say that there was none to end.
  if (!ended.isOk() && mayHaveWorked(ended.getFailure()) && ended.getFailure().statusCode !== 500) return ended;
  const noted = await settled(
    await updateESIMReplacementStatus(status, session),
    async () => (await getOrder(session)).getSuccess()?.ESIMSwapState === status,
  );
  const begun = noted.isOk() ? await allocateESIM(ESIMAllocateTypeEnum.SWAP, session) : noted;
  await ActivateContext.getState().hydrate();
  if (!begun.isOk() && canCancelSwap(OrderContext.getState().order, ServiceContext.getState().service)) {
    await cancelSIMSwap(journey, session);
    await hydrate();
  }
  return begun;
}
