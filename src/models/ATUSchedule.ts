/*
 * Wraps the record of a renewal schedule: the constructor turns the items' product records into
 * Product objects, and the flags are read from the record as it came. The constructor is private,
 * so schedules are made through the static methods.
 */
import { Product, type ProductRecord } from './Product';

export type ScheduleRecord = {
  items?: { id: number | string; product: ProductRecord }[];
  isPaused?: boolean;
  isEnabled?: boolean;
  /** After a renewal that could not be paid. */
  paymentRetries: number;
};

/** What renews at the next recharge date. */
export class ATUSchedule {
  /**
   * Every empty schedule holds this same object as its responseData, so it must not be changed.
   */
  static readonly EmptyConstructorParams: ScheduleRecord = {
    isPaused: false,
    isEnabled: false,
    paymentRetries: 0,
    items: [],
  };

  readonly items: { id: number | string; product: Product }[];

  private constructor(readonly responseData: ScheduleRecord) {
    // A record without items gives an empty list, so lookups need no check of their own.
    this.items = (responseData.items ?? []).map(({ id, product }) => ({ id, product: Product.Construct(product) }));
  }

  static Construct(record: ScheduleRecord) {
    return new ATUSchedule(record);
  }

  static ConstructEmpty() {
    return new ATUSchedule(ATUSchedule.EmptyConstructorParams);
  }

  /**
   * Undefined, not false, when the record leaves the flag out.
   */
  get isPaused() {
    return this.responseData.isPaused;
  }

  get isEnabled() {
    return this.responseData.isEnabled;
  }

  get paymentRetries() {
    return this.responseData.paymentRetries;
  }

  /** Schedule entries have ids of their own. */
  getScheduleIdForProductId(productId: Product['id']) {
    // The first match wins if a product is listed twice. An id of 0 is kept, as ?? replaces just
    // null and undefined.
    return this.items.find(({ product }) => product.id === productId)?.id ?? null;
  }
}
