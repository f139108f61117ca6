/*
 * Lists the add-ons that the buy store offers, each with a button that adds it to the order. The
 * store owns both the list and the selection, so this component keeps no state.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { useAppNavigation } from '../../../base/routeParams';
import type { Product } from '../../../models/SDKModels';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { CardAddOn } from '../../../ui/cards/plan/CardAddOn';

/** What can be added to the order. Whatever has more to say says it before it is added. */
export function AddOnOffers() {
  const { navigateInfoModalPage } = useNavigationHelper(useAppNavigation());
  const { displayedProducts, selectProduct } = useBuyContext('displayedProducts', 'selectProduct');
  // A product with info opens the info page first and is selected by that page's callback; one
  // without is selected at once.
  const add = (product: Product) => {
    if (product.info) navigateInfoModalPage(product.info, () => selectProduct(product));
    else selectProduct(product);
    Actioner.trigger(keyDefs.BUY_IDD, { buyIDD: 'YES' });
  };
  return displayedProducts.map((product) => (
    <CardAddOn
      key={product.id}
      testID={`add-on-${product.id}`}
      iconRef={product.iconRef}
      name={product.name}
      inclusions={product.extraInclusions}
      onAddPress={() => add(product)}
    />
  ));
}
