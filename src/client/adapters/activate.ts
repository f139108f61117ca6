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
import { changePreferences } from './preferences';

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
  isESIM: false;
  msisdn: string;
  iccid: string;
  esimReplacementStatus: null;
  esimStatus: null;
  esimActivationCode: null;
  esimConfirmationCode: null;
};

export type ActivateOperations = {
  getOrder(): Outcome<Order>;
  activateVerifyEmail(verifyToken: string): Outcome<true>;
  resendVerificationEmail(): Outcome<true>;
  updateEmail(email: string): Outcome<true>;
  setPlanType(details: PortingDetails): Outcome<true>;
  setOrderType(activationType: 'PORTIN' | 'NEW_NUMBER', msisdn?: string | null): Outcome<true>;
  validateSIMCard(iccid: string): Outcome<ValidatedSIM>;
  activateSIMCard(sim: { iccid: string; msisdn: string }): Outcome<true>;
  activateService(): Outcome<true>;
  /** Resolves the part of the order that it changed. */
  updateESIMStatus(
    esimStatus: ESIMStatusEnum,
    esimAttempts?: number | null,
  ): Outcome<{ sim: { esimStatus: ESIMStatusEnum; esimAttempts?: number } }>;
  /** Resolves the part of the order that it changed. */
  updateESIMReplacementStatus(
    esimReplacementStatus: ESIMReplacementStatusEnum,
  ): Outcome<{ sim: { esimReplacementStatus: ESIMReplacementStatusEnum } }>;
  updateESIMSetupFlag(): Outcome<true>;
  cancelESIMSwap(): Outcome<true>;
  changeSIMType(orderToken: string, simType: SIMTypeEnum): Outcome<true>;
  allocateESIM(type: ESIMAllocateTypeEnum): Outcome<SimCardDetails>;
  resubmitPortRequest(details: PortingDetails): Outcome<true>;
  getPortingConfig(): Outcome<PortingConfig>;
  getHasCompletedActivationFlow(): Outcome<boolean>;
  setHasCompletedActivationFlow(value: boolean): Outcome<true>;
};

const { ErrorActivateService, ErrorActivateVerifyEmail, ErrorVerifySIM } = ErrorResponseFactory;

/** Porting details as a request carries them: what the customer left empty stays out. */
const portOf = ({ msisdn, accountNumber, birthdate, planType }: PortingDetails) => ({
  msisdn,
  accountNumber: accountNumber || undefined,
  birthdate: birthdate || undefined,
  portinType: planType || undefined,
});

const ATTEMPTS_BEFORE_GIVING_UP = 10;

export const createHALMActivateAdapter = (http: HttpClient): ActivateOperations => {
  /** Changes the order and gives back what was changed. */
  const patchOrder = async <Patch extends object>(patch: Patch) => {
    await http.patch('/order', patch);
    return patch;
  };
  const reportSetup = (result: 'complete' | 'failed') => http.put(`/service/esim/setup/status/${result}`);

  return {
    getOrder: () => attempt(() => http.get('/order/latest').then(payload).then(Order.Construct)),
    activateVerifyEmail: (verifyToken) =>
      attempt(() => http.post('/auth/verify-email', { verifyToken }).then(done), ErrorActivateVerifyEmail),
    resendVerificationEmail: () => attempt(() => http.get('/auth/verify-email', { isRepeatable: false }).then(done)),
    updateEmail: (email) => attempt(() => http.put('/account/email', { email }).then(done)),
    setPlanType: (details) => attempt(() => patchOrder({ portin: portOf(details) }).then(done)),
    setOrderType: (activationType, msisdn) =>
      attempt(() => patchOrder({ activationType, portin: msisdn ? { msisdn } : undefined }).then(done)),
    validateSIMCard: (iccid) =>
      attempt(async () => {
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
    activateSIMCard: ({ iccid, msisdn }) => attempt(() => patchOrder({ sim: { iccid, msisdn } }).then(done)),
    activateService: () => attempt(() => http.post('/service/activate').then(done), ErrorActivateService),
    updateESIMStatus: (esimStatus, esimAttempts) =>
      attempt(async () => {
        const isCounted = typeof esimAttempts === 'number';
        const patch = await patchOrder({ sim: isCounted ? { esimStatus, esimAttempts } : { esimStatus } });
        if (esimStatus === ESIMStatusEnum.SUCCESS) await reportSetup('complete');
        else if (isCounted && esimAttempts >= ATTEMPTS_BEFORE_GIVING_UP) await reportSetup('failed');
        return patch;
      }),
    updateESIMReplacementStatus: (esimReplacementStatus) =>
      attempt(() => patchOrder({ sim: { esimReplacementStatus } })),
    updateESIMSetupFlag: () => attempt(() => reportSetup('complete').then(done)),
    cancelESIMSwap: () => attempt(() => http.delete('/order/esim').then(done)),
    changeSIMType: (orderToken, simType) =>
      attempt(() => http.post('/order/sim/change', { orderToken, simType }).then(done)),
    allocateESIM: (type) =>
      attempt(() => {
        // 406: the eSIM was allocated before, and the reply holds it.
        const statusOf = ({ status }: HttpReply) => (status === 406 ? 200 : status);
        return http.post('/order/esim/allocate', { type }, { statusOf }).then(payload).then(SimCardDetails.Construct);
      }),
    resubmitPortRequest: (details) =>
      attempt(() => http.post('/portin/resubmit', { port: portOf(details) }).then(done)),
    getPortingConfig: () =>
      attempt(async () => PortingConfig.Construct(payload(await http.get('/portin/config')).portingHours)),
    getHasCompletedActivationFlow: () =>
      attempt(async () => Boolean(payload(await http.get('/account/preferences')).hasCompletedActivationFlow)),
    setHasCompletedActivationFlow: (hasCompletedActivationFlow) =>
      attempt(() => changePreferences(http, (stored) => ({ ...stored, hasCompletedActivationFlow })).then(done)),
  };
};
