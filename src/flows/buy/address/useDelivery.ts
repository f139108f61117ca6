import { Actioner, keyDefs } from '../../../base/Actioner';
import type { Address } from '../../../models/SDKModels';
import { useBuyContext } from '../../../stores/buy/BuyContext';

/** The delivery of the order, as the delivery pages write it. */
export function useDelivery() {
  const { deliveryProducts, setOnboardingDetails } = useBuyContext('deliveryProducts', 'setOnboardingDetails');
  return {
    keepAddress: (deliveryAddress: Address) => setOnboardingDetails({ deliveryAddress }),
    reportAddress: ({ responseData }: Address) =>
      Actioner.trigger(keyDefs.BUY_SET_DELIVERY_ADDRESS, { deliveryAddress: responseData }),
    /** With one delivery product there is nothing to choose; with none there is nothing to ask. */
    hasChoice: deliveryProducts.length > 1,
    takeOnlyProduct() {
      if (deliveryProducts.length === 1) setOnboardingDetails({ deliveryMethod: deliveryProducts[0] });
    },
  };
}
