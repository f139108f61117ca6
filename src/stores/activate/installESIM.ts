import { ESIMStatusEnum } from '../../base/AppEnums';
import { currentClient } from '../../client/currentClient';
import { setupESIM } from '../../client/esim';
import { fateOf } from '../../client/fateOf';
import { LocalStorageKeys, localStorageService as storage } from '../../client/localStorageService';
import * as errorReporter from '../../native/errorReporter';
import { OrderContext } from '../order/OrderContext';
import { ServiceContext } from '../service/ServiceContext';
import { ActivateContext } from './ActivateContext';

/** `unsettled`: the back end could not move the number, or heard nothing of the result. */
export type Installation = 'installed' | 'failed' | 'unsettled';

const { SUCCESS, FAILED } = ESIMStatusEnum;
const key = LocalStorageKeys.unreportedESIM;

/** The serial of an eSIM that this phone has installed without the back end knowing. Phones refuse to install it twice. */
export const unreportedESIM = (): Promise<string | null> => storage.get(key);

/** A number in use goes along to the eSIM, also when that took the place of one that failed. */
async function moveServiceTo(iccid: string | null) {
  const { service, getService } = ServiceContext.getState();
  if (service.id === null || !iccid || service.sim === iccid) return true;
  const result = await currentClient().performESIMSwap();
  const isMoved = async () => (await getService()).getSuccess()?.sim === iccid;
  return (await fateOf(result, isMoved)) === 'done';
}

async function report(status: ESIMStatusEnum) {
  const result = await OrderContext.getState().updateESIMStatus(status);
  return result.isOk();
}

async function installAndReport(): Promise<Installation> {
  const { order } = OrderContext.getState();
  const { iccid = null, esimActivationCode = null, esimConfirmationCode } = order.simCardDetails ?? {};
  const isInPhone = order.isESIMSetup || (iccid !== null && (await unreportedESIM()) === iccid);
  if (!isInPhone) {
    if (!(await moveServiceTo(iccid))) return 'unsettled';
    try {
      await setupESIM(esimActivationCode, esimConfirmationCode);
    } catch (error) {
      errorReporter.captureException(error);
      if (!(await report(FAILED))) return 'unsettled';
      await ActivateContext.getState().hydrate();
      return 'failed';
    }
    await storage.set(key, iccid);
  }
  if (!(await report(SUCCESS))) return 'unsettled';
  await storage.set(key, null);
  await ActivateContext.getState().hydrate();
  return 'installed';
}

let running: Promise<Installation> | null = null;

/** Installs the order's eSIM on this phone and tells the back end. One at a time, whichever page asks. */
export function installESIM() {
  running ??= installAndReport().finally(() => {
    running = null;
  });
  return running;
}
