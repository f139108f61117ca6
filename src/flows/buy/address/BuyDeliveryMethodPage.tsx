/*
 * Lists the delivery products of the buy store as cards and records the one that is pressed. A
 * press selects the product, copies it into the onboarding details, moves on to payment and then
 * reports the choice.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { DeliveryProduct } from '../../../models/SDKModels';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { CardOption } from '../../../ui/cards/CardOption';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

/** How the SIM is sent. */
export function BuyDeliveryMethodPage() {
  const navigation = useAppNavigation();
  const { deliveryProducts, selectDeliveryProduct, setOnboardingDetails } = useBuyContext(
    'deliveryProducts',
    'selectDeliveryProduct',
    'setOnboardingDetails',
  );

  // The product is written to two places: the store's own selection and deliveryMethod in the
  // onboarding details. Keep both writes together, or the two can name different products.
  function choose(product: DeliveryProduct) {
    selectDeliveryProduct(product);
    setOnboardingDetails({ deliveryMethod: product });
    // Read on each press, so a changed flag counts from the next choice on. It decides between the
    // page that offers payment methods and the one for card details.
    const { enableNativePaymentMethod } = AppConfig.debug;
    navigation.navigate(enableNativePaymentMethod ? 'BuyPaymentMethodPage' : 'BuyCreditCardDetailPage');
    // Reports the product's responseData and not the model that the cards show.
    Actioner.trigger(keyDefs.BUY_SET_DELIVERY_METHOD, { deliveryMethod: product.responseData });
  }

  return (
    <NavBarLayout testID="buy-delivery-method" insetForFixedNavBar>
      <ComponentLayout
        title={AppTexts.BDMP_Title}
        subtitle={AppTexts.BDMP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        {deliveryProducts.map((product) => (
          <CardOption
            key={product.id}
            testID={`delivery-${product.id}`}
            title={product.name}
            text={product.description}
            buttonLabel={AppTexts.DMC_SelectButton}
            onPress={() => choose(product)}
          />
        ))}
      </ComponentLayout>
    </NavBarLayout>
  );
}
