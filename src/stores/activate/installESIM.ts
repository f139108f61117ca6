import { ESIMStatusEnum } from '../../base/AppEnums';
import { singleFlight } from '../../base/singleFlight';
import { wait } from '../../base/wait';
import { setupESIM } from '../../client/esim';
import { isNotAboutInput } from '../../client/failureKinds';
import { type Fate, fateOf } from '../../client/fateOf';
import { LocalStorageKeys, localStorageService as storage } from '../../client/localStorageService';
import type { Service, SimCardDetails } from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import { OrderContext, type Session } from '../order/OrderContext';
import { ServiceContext } from '../service/ServiceContext';

/**
 * `refused`: the back end did not show the order, move the number or take the result. `open`: that isn't known yet.
 */
export type Installation = 'installed' | 'failed' | Exclude<Fate, 'done'>;

const { SUCCESS, FAILED } = ESIMStatusEnum;
const key = LocalStorageKeys.unreportedESIM;
/** The installation itself interrupts the connection by which it is reported. */
const PAUSES = [1000, 2000, 4000];

/** Serials of eSIMs, of any customer, that are installed on this phone but not yet reported. */
const unreported = async (): Promise<string[]> => [(await storage.get<string | string[]>(key)) ?? []].flat();

/** Whether an eSIM is in a phone: as the back end knows, or in this one. Phones refuse to install it twice. */
export const isInstalled = async (sim: SimCardDetails | null) =>
  sim?.isESIM === true && (sim.esimStatus === SUCCESS || (await unreported()).includes(sim.iccid ?? ''));

/** The order's eSIM as it is now: another phone may have installed it, or changed the order. */
async function readESIM(session: Session) {
  const sim = (await OrderContext.getState().getOrder(session)).getSuccess()?.simCardDetails;
  return sim?.isESIM ? sim : null;
}

/** A number in use goes along to the eSIM, also when that took the place of one that failed. */
async function moveServiceTo({ iccid }: SimCardDetails, service: Service, { client }: Session): Promise<Fate> {
  if (service.id === null || !iccid || service.sim === iccid) return 'done';
  const isMoved = async () => (await client.getService()).getSuccess()?.sim === iccid;
  const result = await client.performESIMSwap();
  const fate = await fateOf(result, isMoved);
  const mayLackSIM = !service.sim && !service.isActivationCompleted; // then there is nothing to move yet
  return fate === 'refused' && mayLackSIM && !isNotAboutInput(result.getFailure()!) ? 'done' : fate;
}

async function install(sim: SimCardDetails, session: Session): Promise<Installation> {
  try {
    await setupESIM(sim.esimActivationCode, sim.esimConfirmationCode);
  } catch (error) {
    errorReporter.captureException(error);
    const now = await readESIM(session);
    if (!now || !(await OrderContext.getState().updateESIMStatus(FAILED, session, now)).isOk()) return 'refused';
    return (await isInstalled(now)) ? 'installed' : 'failed';
  }
  await storage.set(key, [...(await unreported()), sim.iccid]);
  return 'installed';
}

/** Reports an installed eSIM to the back end. Idempotent. */
async function report(sim: SimCardDetails, session: Session): Promise<Installation> {
  const isNoted = async () => (await readESIM(session))?.esimStatus === SUCCESS;
  const fate = await fateOf(await OrderContext.getState().updateESIMStatus(SUCCESS, session, sim), isNoted);
  if (fate !== 'done') return fate;
  const serials = await unreported();
  const others = serials.filter((iccid) => iccid !== sim.iccid);
  if (others.length < serials.length) await storage.set(key, others);
  return 'installed';
}

/** An installation takes long. Its result belongs to the customer who began it, even if another has signed in by then. */
async function installAndReport(session: Session): Promise<Installation> {
  const { service } = ServiceContext.getState(); // which is empty once the session has ended
  const { simCardDetails: allocated } = OrderContext.getState().order;
  const read = await readESIM(session);
  const sim = read && !read.iccid ? allocated : read; // the order may show a new eSIM late
  if (!sim) return 'refused';
  if (!(await isInstalled(sim))) {
    const fate = await moveServiceTo(sim, service, session);
    if (fate !== 'done') return fate;
    const outcome = await install(sim, session);
    if (outcome !== 'installed') return outcome;
  }
  let outcome = await report(sim, session);
  for (const pause of PAUSES) {
    if (outcome !== 'open') break;
    await wait(pause);
    outcome = await report(sim, session);
  }
  return outcome;
}

const installation = singleFlight(
  () => OrderContext.getState().currentSession().isSame,
  () => installAndReport(OrderContext.getState().currentSession()),
);

/** Installs the order's eSIM on this phone and reports it. Single flight, whichever page asks. */
export const installESIM = installation.join;

/** Retries reports that have failed: to the order, or only to the service. */
export async function reportInstalledESIM() {
  const { order, currentSession } = OrderContext.getState();
  const { service, getService } = ServiceContext.getState();
  const session = currentSession();
  const sim = order.simCardDetails;
  if (!sim || !(await isInstalled(sim)) || (await report(sim, session)) !== 'installed') return;
  if (!service.id || service.isESIMSetup) return;
  if ((await session.client.updateESIMSetupFlag()).isOk()) await getService();
}
