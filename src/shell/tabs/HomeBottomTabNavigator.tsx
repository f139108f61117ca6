import { Platform } from 'react-native';
import type { AppNavigation } from '../../base/routeParams';
import { TabImpactPage } from '../../flows/home/impact/TabImpactPage';
import { TabServicePage } from '../../flows/home/service/TabServicePage';
import { TabSettingsPage } from '../../flows/home/settings/TabSettingsPage';
import { createTabs, page } from '../../navigator/navigators';
import { BackgroundColorEnum, BackgroundPositionEnum } from '../../ui/background/positions';
import { TabBar } from './TabBar';
import { TabHomePage } from './TabHomePage';

const on = (backgroundColor: number) => ({
  initialParams: { backgroundPosition: BackgroundPositionEnum.NORMAL_FIELD, backgroundColor },
});
const { SALMON, GREEN } = BackgroundColorEnum;

/** Tabs are transparent, and a browser draws those at the back too. Phones take them away by themselves. */
const away = Platform.select({ web: { display: 'none' } as const, default: {} });

/** The tabs of a signed-in customer. Each stays as it was left. */
export const HomeBottomTabNavigator = createTabs({
  tabBar: ({ navigation }) => <TabBar navigation={navigation as unknown as AppNavigation} />,
  screenOptions: ({ navigation, route }) => {
    // Not `isFocused()`: it is false under a modal, and options aren't computed again afterwards.
    const { routes, index } = navigation.getState();
    const isOpen = routes[index].key === route.key;
    return { headerShown: false, sceneStyle: [{ backgroundColor: 'transparent' }, !isOpen && away] };
  },
  screens: {
    TabHome: page(() => TabHomePage, on(SALMON)),
    TabService: page(() => TabServicePage, on(SALMON)),
    TabImpact: page(() => TabImpactPage, on(GREEN)),
    TabSettings: page(() => TabSettingsPage, on(SALMON)),
  },
});
