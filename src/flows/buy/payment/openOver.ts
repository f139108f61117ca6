import type { AppNavigation } from '../../../base/routeParams';

/**
 * Opens a payment page over the present one. When it lies further down already, another copy opens: going back to it would
 * close the order's summary, and "Back" would lead away from there. Does nothing for a second tap, while the page comes in.
 */
export function openOver(navigation: AppNavigation, page: 'PaymentMethodPage' | 'BuyCreditCardDetailPage') {
  if (!navigation.isFocused()) return;
  const isOpen = navigation.getState().routes.some(({ name }) => name === page);
  if (isOpen) navigation.push(page);
  else navigation.navigate(page);
}
