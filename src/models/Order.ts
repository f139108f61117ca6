/*
 * Derives the state of a SIM order from the raw record; nothing is cached, so each getter reads
 * the record again. The SIM channel, swap status and origin are matched against their
 * enumerations, and an unknown text becomes null or a default. The swap state and the SIM type
 * then decide how the getters for scanning, installation and activation answer. Only
 * `canOrderPhysicalSim` needs more than the record: the plan's state, the last order, the roaming
 * booster and the clock.
 */
import { DateTime } from 'luxon';
import {
  ESIMReplacementStatusEnum,
  ESIMStatusEnum,
  OrderTypeEnum,
  SIMChannelEnum,
  SIMTypeEnum,
  SWAPTypeEnum,
} from '../base/AppEnums';
import { Address, type AddressRecord } from './Address';
import { formatDate, parseDate } from './formatters/dates';
import { Product, type ProductRecord } from './Product';
import { SimCardDetails, type SimRecord } from './SimCardDetails';
import { hasPlanEnded, type PlanStateEnum } from './states/PlanStateMachine';

export enum OriginType {
  ACTIVATION = 'ACTIVATION',
  SIM_SWAP = 'SIM_SWAP',
}

type PortinRecord = {
  msisdn: string | null;
  accountNumber?: string | null;
  portinType?: string | null;
  birthdate?: string | null;
};

export type OrderRecord = {
  status?: string;
  shippingType?: string;
  trackingId?: string;
  trackingUrl?: string | null;
  deliveryCreated?: string;
  eta?: { minDate?: string | null; maxDate?: string | null } | null;
  deliveryAddress?: AddressRecord | null;
  /** Only when the customer keeps a number. */
  portin?: PortinRecord | null;
  sim?: SimRecord | null;
  purchasedProducts?: ProductRecord[] | null;
  originType?: string | null;
  isActivated?: boolean;
};

/** The steps of the delivery tracker. */
const deliverySteps = ['ORDERED', 'ON_ITS_WAY', 'ARRIVING', 'ARRIVED', 'NONE'];

const { SETUP_NO_REMOVAL, SETUP_WITH_REMOVAL, SETUP_WITH_REMOVAL_DONE } = ESIMReplacementStatusEnum;

/**
 * Both removal states are the same kind of swap; they differ only in whether the old SIM is out.
 */
const swapTypes = {
  [SETUP_NO_REMOVAL]: SWAPTypeEnum.ESIM2ESIM,
  [SETUP_WITH_REMOVAL]: SWAPTypeEnum.PLASTIC2ESIM,
  [SETUP_WITH_REMOVAL_DONE]: SWAPTypeEnum.PLASTIC2ESIM,
} as const;

/** The value when it is a member of the enumeration. */
const member = <Value extends string>(values: Record<string, Value>, text?: string | null) =>
  Object.values(values).find((value) => value === text);

/** The customer's latest SIM order. */
export class Order {
  static readonly SIM_ORDER_TIMEOUT_DAYS = 5;

  private constructor(readonly responseData: OrderRecord) {}

  static Construct(record: OrderRecord) {
    return new Order(record);
  }

  static ConstructEmpty() {
    return new Order({
      status: 'NONE',
      shippingType: '',
      trackingId: '',
      trackingUrl: '',
      deliveryCreated: '',
      eta: { minDate: '', maxDate: '' },
      deliveryAddress: Address.ConstructEmpty().responseData,
    });
  }

  get orderType() {
    return this.responseData.portin ? OrderTypeEnum.PORT_NUMBER : OrderTypeEnum.NEW_NUMBER;
  }

  /**
   * Physical unless the record says eSIM, so an order without a SIM counts as physical too.
   */
  get simType() {
    return this.responseData.sim?.isESIM ? SIMTypeEnum.ESIM : SIMTypeEnum.PLASTIC;
  }

  get simChannel() {
    return member(SIMChannelEnum, this.responseData.sim?.simChannel) ?? SIMChannelEnum.NON_RETAIL;
  }

  get portingDetails() {
    const { portin } = this.responseData;
    if (!portin) return null;
    return {
      msisdn: portin.msisdn,
      accountNumber: portin.accountNumber ?? null,
      planType: portin.portinType ?? null,
      birthdate: portin.birthdate ?? null,
    };
  }

  /** Whether the customer has given all that the previous provider asks for. */
  get isPlanTypeSelected() {
    // Without porting details the four stay undefined and the answer is false.
    const { msisdn, planType, birthdate, accountNumber } = this.portingDetails ?? {};
    if (!msisdn) return false;
    // A kind other than these two never counts as complete.
    return Boolean((planType === 'PREPAID' && birthdate) || (planType === 'POSTPAID' && accountNumber));
  }

  get simCardDetails() {
    const { sim } = this.responseData;
    return sim ? SimCardDetails.Construct(sim) : null;
  }

  get isSimCardScanned() {
    // An eSIM for a kept number is left out here and judged by serial and number below.
    const isNewESIM = this.simType === SIMTypeEnum.ESIM && this.orderType === OrderTypeEnum.NEW_NUMBER;
    // Has to precede the check of serial and number, since an eSIM order can hold both before
    // anything is installed.
    if (isNewESIM || this.isSwappingESIM) return this.isESIMSetup;
    return Boolean(this.simCardDetails?.iccid && this.simCardDetails.msisdn);
  }

  /** Whether nothing is left to install; true for every order without an eSIM. */
  get isESIMSetup() {
    // A swap counts even when `isESIM` is unset, for the swap status alone shows that an eSIM is
    // to be installed.
    if (this.simType !== SIMTypeEnum.ESIM && !this.isSwappingESIM) return true;
    return this.simCardDetails?.esimStatus === ESIMStatusEnum.SUCCESS;
  }

  /**
   * A status outside the enumeration reads as null, so the order does not count as swapping.
   */
  get ESIMSwapState() {
    return member(ESIMReplacementStatusEnum, this.responseData.sim?.esimReplacementStatus) ?? null;
  }

  get isSwappingESIM() {
    return this.ESIMSwapState !== null;
  }

  get isSwappingSIM() {
    return this.canActivatePlasticSIM;
  }

  /** Whether a physical SIM has to come out of the phone. */
  get showRemovePlasticSIMStep() {
    return this.swapType === SWAPTypeEnum.PLASTIC2ESIM;
  }

  get isRemovePlasticSIMStepDone() {
    return this.ESIMSwapState === SETUP_WITH_REMOVAL_DONE;
  }

  /** The kind of eSIM swap under way. */
  get swapType() {
    return this.ESIMSwapState && swapTypes[this.ESIMSwapState];
  }

  get simCardTrackerStatus() {
    // `indexOf` gives -1 for an unknown or missing status, which becomes 0, the first step;
    // "ARRIVED" gives 3.
    return Math.max(0, deliverySteps.indexOf(this.responseData.status ?? ''));
  }

  /** The last day on which the SIM may arrive, "DD/MM/YYYY". */
  get deliveryETA() {
    const date = parseDate(this.responseData.eta?.maxDate ?? '');
    return date.isValid ? formatDate(date, 'dd/MM/yyyy') : null;
  }

  get trackingUrl() {
    // An empty link becomes null, so callers need only one check.
    return this.responseData.trackingUrl || null;
  }

  /**
   * Makes new instances on each read, so compare products by id, not by identity.
   */
  get purchasedProducts() {
    return Product.ConstructList(this.responseData.purchasedProducts ?? []);
  }

  get purchasedPlan() {
    return this.purchasedProducts.find(Product.IsPlan) ?? null;
  }

  get purchasedAddons() {
    return this.purchasedProducts.filter(Product.IsAddOn);
  }

  get originType() {
    return member(OriginType, this.responseData.originType) ?? null;
  }

  /**
   * A missing flag counts as not activated.
   */
  get isActivated() {
    return Boolean(this.responseData.isActivated);
  }

  /** Whether a replacement physical SIM waits for its activation. */
  get canActivatePlasticSIM() {
    return this.simType === SIMTypeEnum.PLASTIC && this.originType === OriginType.SIM_SWAP && !this.isActivated;
  }

  /** Whether the customer may order a replacement physical SIM now: one every few days, and only with a running plan. */
  canOrderPhysicalSim(
    planState: PlanStateEnum | null | undefined,
    lastOrdered: DateTime | null,
    hasRoamingBooster: boolean,
  ) {
    // A roaming booster skips the plan check altogether, even when no state is known; the waiting
    // time below still applies.
    if (!hasRoamingBooster && (!planState || hasPlanEnded(planState))) return false;
    // An order of 5 March 09:00 still blocks a new one at 10 March 09:00, but no longer a moment
    // later. Without an earlier order there is no wait.
    return !lastOrdered || DateTime.now().minus({ days: Order.SIM_ORDER_TIMEOUT_DAYS }) > lastOrdered;
  }
}
