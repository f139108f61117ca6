import { ESIMStatusEnum } from '../../base/AppEnums';
import { oneAtATime } from '../../base/oneAtATime';
import type { Client } from '../../client/Client';
import { setupESIM } from '../../client/esim';
import { type Fate, fateOf } from '../../client/fateOf';
import { LocalStorageKeys, localStorageService as storage } from '../../client/localStorageService';
import * as errorReporter from '../../native/errorReporter';
import { type Asking, OrderContext } from '../order/OrderContext';
import { ServiceContext } from '../service/ServiceContext';
import { ActivateContext } from './ActivateContext';

/**
 * `refused`: the back end did not move the number, or didn't take the result. `open`: nobody knows yet whether it did.
 */
export type Installation = 'installed' | 'failed' | Exclude<Fate, 'done'>;

const { SUCCESS, FAILED } = ESIMStatusEnum;
const key = LocalStorageKeys.unreportedESIM;

/** The serial of an eSIM that this phone has installed without the back end knowing. Phones refuse to install it twice. */
export const unreportedESIM = (): Promise<string | null> => storage.get(key);

/** A number in use goes along to the eSIM, also when that took the place of one that failed. */
async function moveServiceTo(iccid: string | null, client: Client): Promise<Fate> {
  const { service } = ServiceContext.getState();
  if (service.id === null || !iccid || service.sim === iccid) return 'done';
  const isMoved = async () => (await client.getService()).getSuccess()?.sim === iccid;
  return fateOf(await client.performESIMSwap(), isMoved);
}

/** An installation takes long. Its result belongs to whoever began it, also when somebody else has signed in by then. */
async function installAndReport(asking: Asking): Promise<Installation> {
  const { order: held, getOrder, updateESIMStatus } = OrderContext.getState();
  const order = (await getOrder(asking)).getSuccess() ?? held; // another phone may have installed it
  const sim = order.simCardDetails;
  const iccid = sim?.iccid ?? null;
  const isInPhone = order.isESIMSetup || (iccid !== null && (await unreportedESIM()) === iccid);
  if (!isInPhone) {
    const fate = await moveServiceTo(iccid, asking.client);
    if (fate !== 'done') return fate;
    try {
      await setupESIM(sim?.esimActivationCode ?? null, sim?.esimConfirmationCode);
    } catch (error) {
      errorReporter.captureException(error);
      if (!(await updateESIMStatus(FAILED, asking, sim)).isOk()) return 'refused';
      await ActivateContext.getState().hydrate();
      return 'failed';
    }
    await storage.set(key, iccid);
  }
  const isNoted = async () => (await getOrder(asking)).getSuccess()?.isESIMSetup === true;
  const fate = await fateOf(await updateESIMStatus(SUCCESS, asking, sim), isNoted);
  if (fate !== 'done') return fate;
  await storage.set(key, null);
  await ActivateContext.getState().hydrate();
  return 'installed';
}

const installation = oneAtATime(
  () => OrderContext.getState().whoAsks().isSame,
  () => installAndReport(OrderContext.getState().whoAsks()),
);

/** Installs the order's eSIM on this phone and tells the back end. One at a time, whichever page asks. */
export const installESIM = installation.join;
