import { Actioner, keyDefs } from '../../../base/Actioner';
import { addPrices } from '../../../models/formatters/money';
import type { ErrorResponse } from '../../../models/SDKModels';
import { timeToComplete } from '../../../stores/analytics/timeToComplete';
import type { cartItem } from '../../../stores/buy/reports';

/** A product as the analytics services take it. */
export type Item = Omit<ReturnType<typeof cartItem>, 'item_id' | 'item_category'> & {
  item_id: unknown;
  item_category: unknown;
};

/** Tells the analytics services of a purchase that went through. */
export function reportPurchase(form_name: string, items: Item[], coupon?: { coupon?: string }) {
  const value = addPrices(...items.map(({ price }) => price));
  Actioner.trigger(keyDefs.PURCHASE, { ...coupon, currency: 'AUD', items, value });
  Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, { form_name, ...timeToComplete() });
}

/** And of one that didn't. */
export function reportFailedPurchase(form_name: string, form_page: string, failure: ErrorResponse) {
  Actioner.trigger(keyDefs.ERROR, failure);
  Actioner.trigger(keyDefs.FORM_ERROR, { form_name, form_page, error_message: failure.message });
}
