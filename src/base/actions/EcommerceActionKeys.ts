import { defineKeys } from './defineKeys';

/** The cart of the order. */
export const EcommerceActionKeys = defineKeys({
  ADD_TO_CART: 'open',
  REMOVE_FROM_CART: 'open',
  CHECKOUT: 'open',
  PURCHASE: 'open',
});
