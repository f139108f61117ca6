import { LoginStack } from '../flows/account/LoginStack';
import { accountRoutes } from '../flows/account/routes';
import { activationRoutes } from '../flows/activation/routes';
import { BuyStack } from '../flows/buy/BuyStack';
import { buyRoutes } from '../flows/buy/routes';
import { commonRoutes } from '../flows/common/routes';
import { homeRoutes } from '../flows/home/routes';
import { serviceRoutes } from '../flows/service/routes';
import { verifyIdRoutes } from '../flows/verify-id/routes';
import { createStack, createSwitch, page } from '../navigator/navigators';
import { homeStackTransitionConfig, modalStackTransitionConfig } from '../navigator/transitions';
import { homeHeaderLayout } from './header/homeHeaderLayout';
import { IntroPage } from './pages/IntroPage';
import { shellRoutes } from './routes';
import { HomeBottomTabNavigator } from './tabs/HomeBottomTabNavigator';

/** The pages of the signed-in area, under one header. */
const HomeStack = createStack({
  layout: homeHeaderLayout,
  screenOptions: homeStackTransitionConfig,
  screens: {
    HomeBottomTabNavigator,
    ...homeRoutes.home,
    ...activationRoutes.home,
    ...serviceRoutes.home,
    ...accountRoutes.home,
  },
});

/** The signed-in area, and the pages that cover its header. */
const HomeModalStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: { HomeStack, ...homeRoutes.overHome, ...serviceRoutes.overHome, ...accountRoutes.overHome },
});

/** Start, sign-in, buying and the signed-in area: one at a time. */
const SwitchNavigator = createSwitch({
  screens: { IntroPage: page(() => IntroPage), LoginStack, BuyStack, HomeModalStack },
});

/**
 * The outermost navigator: everything else opens over the switch.
 * Names that lie in several closed stacks open in the first of them, so the order matters.
 */
export const RootModalStack = createStack({
  screenOptions: modalStackTransitionConfig,
  screens: {
    SwitchNavigator: { screen: SwitchNavigator, options: { animation: 'none' } }, // what it replaces goes at once
    ...shellRoutes.overAll,
    ...commonRoutes.overAll,
    ...buyRoutes.overAll,
    ...activationRoutes.overAll,
    ...verifyIdRoutes.overAll,
    ...homeRoutes.overAll,
    ...serviceRoutes.overAll,
    ...accountRoutes.overAll,
  },
});
