import { page } from '../../navigator/navigators';
import { ActivatePlanTypeStack } from './ActivatePlanTypeStack';
import { ActivateSimCardStack } from './ActivateSimCardStack';
import { ChangeOrderStack } from './ChangeOrderStack';
import { ESIMSetupStack } from './ESIMSetupStack';
import { ESIMNotCompatiblePage } from './esim/ESIMNotCompatiblePage';
import { WifiAlertPage } from './esim/WifiAlertPage';
import { ActivateStartSwitchPage } from './keepNumber/ActivateStartSwitchPage';
import { ReviewProviderInfoStack } from './ReviewProviderInfoStack';
import { SIMSwapStack } from './SIMSwapStack';
import { CancelESIMSwapPage } from './swap/CancelESIMSwapPage';
import { RemovePlasticSIMPage } from './swap/RemovePlasticSIMPage';
import { SIMSwitchPage } from './swap/SIMSwitchPage';

/** Where the pages of this flow lie. */
export const activationRoutes = {
  /** Under the header of the home. */
  home: {
    ActivatePlanTypeStack,
    ActivateSimCardStack: { screen: ActivateSimCardStack, options: { headerTransparent: true } },
    ReviewProviderInfoStack,
  },
  /** Over everything. */
  overAll: {
    ESIMSetupStack,
    ChangeOrderStack,
    SIMSwapStack,
    ActivateStartSwitchPage: page(() => ActivateStartSwitchPage),
    ESIMNotCompatiblePage: page(() => ESIMNotCompatiblePage),
    WifiAlertPage: page(() => WifiAlertPage),
    CancelESIMSwapPage: page(() => CancelESIMSwapPage),
    RemovePlasticSIMPage: page(() => RemovePlasticSIMPage),
    SIMSwitchPage: page(() => SIMSwitchPage),
  },
};
