/*
 * Wraps one service record and derives the states of activation and porting from it. Nothing is
 * stored besides the record: the getters work out their answer at each read, most of the states
 * building on `exists`, then `isActive`, then `isActivationCompleted`. A change to one of these
 * therefore moves the porting states too. The time-out also depends on the back end's clock, so
 * its answer can change while the record stays the same.
 */
import { SIMChannelEnum, SIMTypeEnum } from '../base/AppEnums';
import { backEndNow } from './backEndNow';
import { parseDate } from './formatters/dates';

export type ServiceRecord = {
  serviceId: number | string | null;
  /** "" while the network doesn't know the service yet. */
  status?: string;
  msisdn?: string | null;
  /** The serial of the SIM in use. */
  sim?: string;
  /** Only for a number kept from another provider. The time stamps count as reached once they are there. */
  portin?: {
    msisdn?: string;
    portInitiatedTstamp?: string | null;
    prePortSuccessTstamp?: string | null;
    portCompletedTstamp?: string | null;
    prePortFailureCount?: number;
    portFailureCount?: number;
    isInEmbargo?: boolean;
    code?: string;
  } | null;
  activationInProgress?: boolean;
  activationFailed?: boolean;
  activationNetworkStatus?: string;
  simType?: string;
  simChannel?: string;
  esimSetup?: boolean;
  hasProducts?: boolean;
  isScheduled?: boolean;
  debtOutstanding?: number;
  lastScheduledPaymentFailure?: string | null;
  walletBalance?: number;
  isRoaming?: boolean;
  rafCode?: string;
};

/** The customer's mobile service. */
export class Service {
  static readonly PortingTimeoutMinutes = 120;

  /**
   * The null id makes `exists` false, which keeps the activation states false. `ConstructEmpty`
   * hands out this very object, not a copy, so it must not be changed.
   */
  static readonly EmptyConstructorParams: ServiceRecord = {
    serviceId: null,
    msisdn: null,
    sim: '',
    simType: SIMTypeEnum.PLASTIC,
    simChannel: SIMChannelEnum.NON_RETAIL,
    esimSetup: false,
    status: '',
    activationInProgress: false,
    activationFailed: false,
    walletBalance: 0,
    rafCode: '',
  };

  private constructor(readonly responseData: ServiceRecord) {}

  static Construct(record: ServiceRecord) {
    return new Service(record);
  }

  static ConstructEmpty() {
    return new Service(Service.EmptyConstructorParams);
  }

  /**
   * Turns a missing `portin` into null, so that the other getters have one value to test for.
   */
  private get port() {
    return this.responseData.portin ?? null;
  }

  get id() {
    return this.responseData.serviceId;
  }

  /**
   * Compares with null and undefined instead of testing for truth, so an id of 0 would still count
   * as a service.
   */
  private get exists() {
    return this.id !== null && this.id !== undefined;
  }

  get isNotDefined() {
    return this.exists && this.responseData.status === '';
  }

  /**
   * Once there is a port, its number wins, even when it is missing: the record's own number is
   * then not used. An empty text becomes null.
   */
  get msisdn() {
    return (this.port ? this.port.msisdn : this.responseData.msisdn) || null;
  }

  /** When the switch was requested, in milliseconds since 1970. */
  get portInitiatedTstamp() {
    const text = this.port?.portInitiatedTstamp;
    return text ? parseDate(text).toMillis() : null;
  }

  /**
   * A failed activation is in progress as well, because it is not completed. Ask
   * `isActivationFailed` to tell the two apart.
   */
  get isActivationInProgress() {
    return this.exists && !this.isActivationCompleted;
  }

  get isActive() {
    const { activationInProgress, activationFailed } = this.responseData;
    // Scheduled without products means a renewal that has yet to deliver, so the service is not
    // active. With neither products nor a schedule it has ended, and that still counts as active.
    return this.exists && !activationInProgress && !activationFailed && !(this.isScheduled && !this.hasProducts);
  }

  /**
   * An eSIM must also be installed; for other SIMs being active is enough.
   */
  get isActivationCompleted() {
    return this.isActive && (this.simType !== SIMTypeEnum.ESIM || this.isESIMSetup);
  }

  get isActivationFailed() {
    return this.exists ? this.responseData.activationFailed : false;
  }

  /**
   * Doesn't look at whether there is a port: an activation without one gives true here as well.
   */
  get isPrePortInProgress() {
    return this.isActivationInProgress && !this.isPrePortCompleted;
  }

  get isPrePortCompleted() {
    // A stamp of null counts as reached; just a missing stamp, or no port at all, gives false.
    return this.port?.prePortSuccessTstamp !== undefined;
  }

  get isPrePortFailed() {
    return this.port !== null && this.isPrePortInProgress && this.prePortFailureCount > 0;
  }

  get prePortFailureCount() {
    return this.port?.prePortFailureCount ?? 0;
  }

  get portFailureCount() {
    return this.port?.portFailureCount ?? 0;
  }

  get isInEmbargo() {
    return this.port ? this.port.isInEmbargo : false;
  }

  get isPortingInProgress() {
    return this.port?.portInitiatedTstamp !== undefined && this.isActivationInProgress;
  }

  /**
   * Counts full minutes since the start: 119 minutes and 59 seconds give 119, which is still in
   * time, and 120 minutes are not. Without a start it can't time out. It tells the elapsed time
   * alone, not whether the port has completed meanwhile.
   */
  get isPortingTimedOut() {
    const start = this.portInitiatedTstamp;
    return start !== null && Math.floor((backEndNow() - start) / 60000) >= Service.PortingTimeoutMinutes;
  }

  get isPortingCompleted() {
    const isPorted = this.port?.portCompletedTstamp !== undefined;
    // For an eSIM the stamp is enough, since its activation stays incomplete until the customer
    // has installed it. Other SIMs need the activation to be completed too.
    return isPorted && (this.simType === SIMTypeEnum.ESIM || this.isActivationCompleted);
  }

  /**
   * A port has no failure flag of its own, so a failed activation counts as a failed port when
   * there is one.
   */
  get isPortingFailed() {
    return this.port ? this.isActivationFailed : false;
  }

  get portingFailureCode() {
    return this.port?.code ?? '';
  }

  get debtOutstanding() {
    return this.responseData.debtOutstanding || 0;
  }

  get lastScheduledPaymentFailureDate() {
    const { lastScheduledPaymentFailure } = this.responseData;
    return lastScheduledPaymentFailure ? parseDate(lastScheduledPaymentFailure) : null;
  }

  /**
   * Any balance other than zero counts, a negative one too.
   */
  get hasWalletBalance() {
    return Boolean(this.responseData.walletBalance);
  }

  get walletBalance() {
    return this.responseData.walletBalance || 0;
  }

  get isRoaming() {
    return Boolean(this.responseData.isRoaming);
  }

  get hasProducts() {
    return Boolean(this.responseData.hasProducts);
  }

  get isScheduled() {
    return Boolean(this.responseData.isScheduled);
  }

  get isSIMSuspended() {
    return this.responseData.status === 'SUSPENDED';
  }

  /** The serial of the SIM in use. */
  get sim() {
    return this.responseData.sim;
  }

  /**
   * The cast checks nothing: a text outside the enum comes through unchanged and is treated as not
   * being an eSIM.
   */
  get simType() {
    return this.responseData.simType as SIMTypeEnum;
  }

  get simChannel() {
    return this.responseData.simChannel as SIMChannelEnum;
  }

  get esimSetup() {
    return Boolean(this.responseData.esimSetup);
  }

  /**
   * The bare flag `esimSetup` is not enough, as it says nothing about which type of SIM the record
   * holds.
   */
  get isESIMSetup() {
    return this.esimSetup && this.simType === SIMTypeEnum.ESIM;
  }

  get referralCode() {
    return this.responseData.rafCode;
  }

  get activationNetworkStatus() {
    return this.responseData.activationNetworkStatus || '';
  }
}
