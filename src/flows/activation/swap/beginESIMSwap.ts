import { ESIMAllocateTypeEnum, type SWAPTypeEnum } from '../../../base/AppEnums';
import { settled } from '../../../client/fateOf';
import type { Result } from '../../../models/SDKModels';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { canCancelSwap, journeys } from './swapRules';

export type SwapToESIM = SWAPTypeEnum.ESIM2ESIM | SWAPTypeEnum.PLASTIC2ESIM;

/** Whether an eSIM was allocated that is neither the one before nor the one in use, also when the answer got lost. */
async function allocateNewESIM() {
  const { order, allocateESIM, getOrder } = OrderContext.getState();
  const known = [order.simCardDetails?.iccid, ServiceContext.getState().service.sim];
  return settled(await allocateESIM(ESIMAllocateTypeEnum.SWAP), async () => {
    const sim = (await getOrder()).getSuccess()?.simCardDetails;
    return Boolean(sim?.esimActivationCode && !known.includes(sim.iccid ?? undefined));
  });
}

/** Gets a new eSIM for the number. Without one there is no swap in the end, and the SIM in use goes on. */
export async function beginESIMSwap(journey: SwapToESIM): Promise<Result<unknown>> {
  const { cancelSIMSwap, updateESIMReplacementStatus, hydrate } = OrderContext.getState();
  await cancelSIMSwap(journey);
  const noted = await updateESIMReplacementStatus(journeys[journey].status!);
  const begun = noted.isOk() ? await allocateNewESIM() : noted;
  await ActivateContext.getState().hydrate();
  if (!begun.isOk() && canCancelSwap(OrderContext.getState().order, ServiceContext.getState().service)) {
    await cancelSIMSwap(journey);
    await hydrate();
  }
  return begun;
}
