import type { AppNavigation } from '../../../base/routeParams';

/**
 * Opens a payment page over the present one. It may lie further down already; gone back to there, it would close the
 * order's summary, and "Back" would lead away from it. Does nothing for a second tap, while the page comes in.
 */
export function openOver(navigation: AppNavigation, page: 'PaymentMethodPage' | 'BuyCreditCardDetailPage') {
  if (navigation.isFocused()) navigation.push(page);
}
