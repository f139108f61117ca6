/*
 * Carries a customer through activation: verifying the email, choosing a number, checking a SIM
 * card, setting up an eSIM and starting the service. Most steps change one order through
 * `patchOrder`, which sends only the part concerned and hands that part back. Steps of the eSIM
 * setup may also report their end through `reportSetup`. Whether the flow was completed is kept in
 * the preferences map on the back end, not in the order.
 */
import {
  type ESIMAllocateTypeEnum,
  type ESIMReplacementStatusEnum,
  ESIMStatusEnum,
  type SIMTypeEnum,
} from '../../base/AppEnums';
import { ErrorResponseFactory, Order, PortingConfig, SimCardDetails } from '../../models/SDKModels';
import type { HttpReply } from '../../native/http';
import { attempt, done, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';
import { changePreferences, readPreferences } from './preferences';

/** How the number is kept from the previous provider. */
export type PortingDetails = {
  msisdn: string | null;
  /** Goes with a postpaid plan. */
  accountNumber?: string | null;
  /** "YYYY-MM-DD"; goes with a prepaid plan. */
  birthdate?: string | null;
  /** "PREPAID" or "POSTPAID". */
  planType?: string | null;
};

/** A SIM card that the back end knows, as an order's `sim`. */
export type ValidatedSIM = {
  /**
   * Always false here, and the eSIM fields below always null, so the value fits where an order's
   * `sim` is expected.
   */
  isESIM: false;
  msisdn: string;
  iccid: string;
  esimReplacementStatus: null;
  esimStatus: null;
  esimActivationCode: null;
  esimConfirmationCode: null;
};

/**
 * Each is passed to `attempt` as its second argument by the one operation whose failures it
 * describes.
 */
const { ErrorActivateService, ErrorActivateVerifyEmail, ErrorVerifySIM } = ErrorResponseFactory;

/** Porting details as a request carries them: what the customer left empty stays out. */
const portOf = ({ msisdn, accountNumber, birthdate, planType }: PortingDetails) => ({
  msisdn,
  accountNumber: accountNumber || undefined,
  birthdate: birthdate || undefined,
  portinType: planType || undefined,
});

/**
 * Compared with "at least": 9 attempts report nothing, 10 report a failed setup, and so does an
 * 11th.
 */
const ATTEMPTS_BEFORE_GIVING_UP = 10;

export const createHALMActivateAdapter = (http: HttpClient) => {
  /** Changes the order and gives back what was changed. */
  const patchOrder = async <Patch extends object>(patch: Patch) => {
    // The reply is ignored. Callers get back the very patch they sent, and only once the request
    // has succeeded, so they can merge it into their own copy of the order.
    await http.patch('/order', patch);
    return patch;
  };
  // Tells the back end how the setup ended; this is separate from the status held in the order.
  const reportSetup = (result: 'complete' | 'failed') => http.put(`/service/esim/setup/status/${result}`);

  return {
    getOrder: () => attempt(() => http.get('/order/latest').then(payload).then(Order.Construct)),
    activateVerifyEmail: (verifyToken: string) =>
      attempt(() => http.post('/auth/verify-email', { verifyToken }).then(done), ErrorActivateVerifyEmail),
    // A GET with an effect, since each one asks for another mail, hence marked as not repeatable.
    resendVerificationEmail: () => attempt(() => http.get('/auth/verify-email', { isRepeatable: false }).then(done)),
    updateEmail: (email: string) => attempt(() => http.put('/account/email', { email }).then(done)),
    // Unlike the other porting fields, `msisdn` is sent as it is, even when null.
    setPlanType: (details: PortingDetails) => attempt(() => patchOrder({ portin: portOf(details) }).then(done)),
    // Without a number, null or empty, `portin` is undefined, so a new number needs only the type.
    setOrderType: (activationType: 'PORTIN' | 'NEW_NUMBER', msisdn?: string | null) =>
      attempt(() => patchOrder({ activationType, portin: msisdn ? { msisdn } : undefined }).then(done)),
    validateSIMCard: (iccid: string): Outcome<ValidatedSIM> =>
      attempt(async () => {
        // The reply names the card `sim`. The `iccid` given back is the one from the reply, not
        // the argument.
        const { msisdn, sim } = payload(await http.get('/sim/validate', { params: { sim: iccid } }));
        return {
          isESIM: false,
          msisdn,
          iccid: sim,
          esimReplacementStatus: null,
          esimStatus: null,
          esimActivationCode: null,
          esimConfirmationCode: null,
        };
      }, ErrorVerifySIM),
    // Expects the pair that `validateSIMCard` resolved, as the order takes card and number
    // together.
    activateSIMCard: ({ iccid, msisdn }: { iccid: string; msisdn: string }) =>
      attempt(() => patchOrder({ sim: { iccid, msisdn } }).then(done)),
    activateService: () => attempt(() => http.post('/service/activate').then(done), ErrorActivateService),
    /** Resolves the part of the order that it changed. */
    updateESIMStatus: (
      esimStatus: ESIMStatusEnum,
      esimAttempts?: number | null,
    ): Outcome<{ sim: { esimStatus: ESIMStatusEnum; esimAttempts?: number } }> =>
      attempt(async () => {
        // A count of 0 is still a count and is sent; null and undefined both leave `esimAttempts`
        // out of the patch.
        const isCounted = typeof esimAttempts === 'number';
        const patch = await patchOrder({ sim: isCounted ? { esimStatus, esimAttempts } : { esimStatus } });
        // The order is changed first, then the end is reported. Success wins over the count:
        // SUCCESS at attempt 10 reports "complete", another status at attempt 10 reports "failed",
        // and at attempt 3 nothing is reported. If the report fails, the outcome is a failure
        // although the order has already changed.
        if (esimStatus === ESIMStatusEnum.SUCCESS) await reportSetup('complete');
        else if (isCounted && esimAttempts >= ATTEMPTS_BEFORE_GIVING_UP) await reportSetup('failed');
        return patch;
      }),
    /** Resolves the part of the order that it changed. */
    updateESIMReplacementStatus: (esimReplacementStatus: ESIMReplacementStatusEnum) =>
      attempt(() => patchOrder({ sim: { esimReplacementStatus } })),
    // Reports the end of the setup without touching the order's `esimStatus`.
    updateESIMSetupFlag: () => attempt(() => reportSetup('complete').then(done)),
    cancelESIMSwap: () => attempt(() => http.delete('/order/esim').then(done)),
    changeSIMType: (orderToken: string, simType: SIMTypeEnum) =>
      attempt(() => http.post('/order/sim/change', { orderToken, simType }).then(done)),
    allocateESIM: (type: ESIMAllocateTypeEnum) =>
      attempt(() => {
        // 406: the eSIM was allocated before, and the reply holds it.
        const statusOf = ({ status }: HttpReply) => (status === 406 ? 200 : status);
        // With 406 counted as 200, a repeated allocation takes the same path as a first one and
        // yields the same kind of card details. Other statuses keep their meaning.
        return http.post('/order/esim/allocate', { type }, { statusOf }).then(payload).then(SimCardDetails.Construct);
      }),
    // Goes to its own route under `port`, not into the order's `portin`, but with the same rule
    // for empty fields.
    resubmitPortRequest: (details: PortingDetails) =>
      attempt(() => http.post('/portin/resubmit', { port: portOf(details) }).then(done)),
    getPortingConfig: () =>
      attempt(async () => PortingConfig.Construct(payload(await http.get('/portin/config')).portingHours)),
    // A customer for whom the flag was never stored counts as not having completed the flow.
    getHasCompletedActivationFlow: () =>
      attempt(async () => Boolean((await readPreferences(http)).hasCompletedActivationFlow)),
    // Spreads the stored map first, because the account adapter keeps its preferences in the same
    // one and they would be lost otherwise.
    setHasCompletedActivationFlow: (hasCompletedActivationFlow: boolean) =>
      attempt(() => changePreferences(http, (stored) => ({ ...stored, hasCompletedActivationFlow })).then(done)),
  };
};
