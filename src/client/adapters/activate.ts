import type { ESIMAllocateTypeEnum, ESIMReplacementStatusEnum, ESIMStatusEnum, SIMTypeEnum } from '../../base/AppEnums';
import type { Order, PortingConfig, SimCardDetails } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';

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
