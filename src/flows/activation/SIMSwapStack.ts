import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { EditConfirmDeliveryAddressPage } from '../common/address/EditConfirmDeliveryAddressPage';
import { EditDeliveryAddressPage } from '../common/address/EditDeliveryAddressPage';
import { ConfirmReplacementSIMPage } from './swap/ConfirmReplacementSIMPage';
import { PlasticSIMSwapConfirmPage } from './swap/PlasticSIMSwapConfirmPage';
import { PlasticSIMSwapProcessingPage } from './swap/PlasticSIMSwapProcessingPage';
import { ReasonReplacementSIMPage } from './swap/ReasonReplacementSIMPage';
import { ReplacementSIMConfirmPage } from './swap/ReplacementSIMConfirmPage';
import { ReplacementSIMProcessingPage } from './swap/ReplacementSIMProcessingPage';
import { SIMComingPage } from './swap/SIMComingPage';

/** Replaces the SIM of an active service. */
export const SIMSwapStack = createStack({
  screenOptions: transitionConfig,
  screens: {
    ReasonReplacementSIMPage: page(() => ReasonReplacementSIMPage),
    ConfirmReplacementSIMPage: page(() => ConfirmReplacementSIMPage),
    ReplacementSIMProcessingPage: page(() => ReplacementSIMProcessingPage),
    ReplacementSIMConfirmPage: page(() => ReplacementSIMConfirmPage),
    SIMComingPage: page(() => SIMComingPage),
    PlasticSIMDeliveryAddressPage: page(() => EditDeliveryAddressPage, { initialParams: { showCloseButton: true } }),
    PlasticSIMConfirmDeliveryAddressPage: page(() => EditConfirmDeliveryAddressPage),
    PlasticSIMSwapConfirmPage: page(() => PlasticSIMSwapConfirmPage),
    PlasticSIMSwapProcessingPage: page(() => PlasticSIMSwapProcessingPage),
  },
});
