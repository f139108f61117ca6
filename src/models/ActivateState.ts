/*
 * Gathers what an order, an account and a service say into one flat, read-only snapshot, from
 * which the dashboard state is worked out. MakeParams reads the models' getters once, and the
 * private constructor lays the result over the defaults. A snapshot doesn't follow its models: a
 * change needs a new one, built from the models again or by update with a patch.
 */
import type { OrderTypeEnum } from '../base/AppEnums';
import { Account } from './Account';
import { Order } from './Order';
import { Service } from './Service';
import { ActivateDashboardStateEnum } from './states/ActivateDashboardStateEnum';

/**
 * Null stands for "not known". The casts widen the types, as a bare null or false would allow no
 * other value in the record type derived from this object. Three flags also take undefined, which
 * a service record that lacks them can yield.
 */
const defaults = {
  isAccountInitialised: false as boolean,
  orderType: null as OrderTypeEnum | null,
  isEmailVerified: null as boolean | null,
  isVerified: null as boolean | null,
  isBinVerified: null as boolean | null,
  isActivationInProgress: null as boolean | null,
  isActivationCompleted: null as boolean | null,
  isActivationFailed: null as boolean | null | undefined,
  isPrePortInProgress: null as boolean | null,
  isPrePortCompleted: null as boolean | null,
  isPrePortFailed: null as boolean | null,
  prePortFailureCount: null as number | null,
  isInEmbargo: null as boolean | null | undefined,
  isPortingInProgress: null as boolean | null,
  isPortingTimedOut: null as boolean | null,
  isPortingCompleted: null as boolean | null,
  isPortingFailed: null as boolean | null | undefined,
  portingFailureCode: null as string | null,
  portFailureCount: null as number | null,
  hasProducts: null as boolean | null,
  activationNetworkStatus: null as string | null,
  isPlanTypeSelected: null as boolean | null,
  isSimCardScanned: null as boolean | null,
  isESIMSetup: null as boolean | null,
  hasNextRechargeDate: null as boolean | null,
};
/**
 * Derived from the defaults, so a field added there is at once part of the record, of the class
 * and of what update accepts.
 */
export type ActivateStateRecord = typeof defaults;

/** All that decides what a customer sees between order and active service, as it stood at one moment. */
export interface ActivateState extends Readonly<ActivateStateRecord> {}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor copies exactly these fields
export class ActivateState {
  /**
   * Later sources win, so the record overrides the defaults. A key that is present with the value
   * undefined overrides them too, which keeps "left out by the back end" apart from null.
   */
  private constructor(record: Partial<ActivateStateRecord>) {
    Object.assign(this, defaults, record);
  }

  /**
   * Values that depend on the clock, such as isPortingTimedOut, are fixed here. A snapshot taken
   * after 1 hour 59 minutes of porting doesn't time out by itself a minute later.
   */
  static MakeParams(order: Order, account: Account, service: Service, hasNextRechargeDate: boolean) {
    return {
      isAccountInitialised: account.isInitialised,
      orderType: order.orderType,
      isEmailVerified: account.isEmailVerified,
      isVerified: account.isVerified,
      isBinVerified: account.isBinVerified,
      isActivationInProgress: service.isActivationInProgress,
      isActivationCompleted: service.isActivationCompleted,
      isActivationFailed: service.isActivationFailed,
      isPrePortInProgress: service.isPrePortInProgress,
      isPrePortCompleted: service.isPrePortCompleted,
      isPrePortFailed: service.isPrePortFailed,
      prePortFailureCount: service.prePortFailureCount,
      isInEmbargo: service.isInEmbargo,
      isPortingInProgress: service.isPortingInProgress,
      isPortingTimedOut: service.isPortingTimedOut,
      isPortingCompleted: service.isPortingCompleted,
      isPortingFailed: service.isPortingFailed,
      portingFailureCode: service.portingFailureCode,
      portFailureCount: service.portFailureCount,
      hasProducts: service.hasProducts,
      activationNetworkStatus: service.activationNetworkStatus,
      isPlanTypeSelected: order.isPlanTypeSelected,
      isSimCardScanned: order.isSimCardScanned,
      isESIMSetup: order.isESIMSetup,
      hasNextRechargeDate,
    };
  }

  static ConstructFromModels(order: Order, account: Account, service: Service, hasNextRechargeDate: boolean) {
    return new ActivateState(ActivateState.MakeParams(order, account, service, hasNextRechargeDate));
  }

  /**
   * Fields left out keep their defaults, so without isAccountInitialised the dashboard state is
   * null whatever else is given.
   */
  static Construct(record: Partial<ActivateStateRecord>) {
    return new ActivateState(record);
  }

  /**
   * Goes through the empty models, so the fields hold what those models report and not the nulls
   * of the defaults.
   */
  static ConstructEmpty() {
    return ActivateState.ConstructFromModels(
      Order.ConstructEmpty(),
      Account.ConstructEmpty(),
      Service.ConstructEmpty(),
      false,
    );
  }

  /**
   * The spread copies the fields that the constructor assigned but not the getter, which lives on
   * the prototype, so the new object works out its dashboard state from the patched fields.
   */
  update(patch: Partial<ActivateStateRecord>) {
    return new ActivateState({ ...this, ...patch });
  }

  /** Null until the account is there; undefined when the records fit no state. */
  get dashboardStateEnum() {
    // Worked out anew on each read; without an account the other fields aren't looked at.
    return this.isAccountInitialised === true ? ActivateDashboardStateEnum.GetState(this) : null;
  }
}
