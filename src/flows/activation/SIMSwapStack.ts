import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { transitionConfig } from '../../navigator/transitions';

/** Replaces the SIM of an active service. */
export const SIMSwapStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ReasonReplacementSIMPage: notBuilt,
    ConfirmReplacementSIMPage: notBuilt,
    ReplacementSIMProcessingPage: notBuilt,
    ReplacementSIMConfirmPage: notBuilt,
    SIMComingPage: notBuilt,
    PlasticSIMDeliveryAddressPage: { ...notBuilt, initialParams: { showCloseButton: true } },
    PlasticSIMConfirmDeliveryAddressPage: notBuilt,
    PlasticSIMSwapConfirmPage: notBuilt,
    PlasticSIMSwapProcessingPage: notBuilt,
  },
});
