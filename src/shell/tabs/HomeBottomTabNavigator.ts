import { createTabs, page } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { TabHomePage } from './TabHomePage';

/** The tabs of a signed-in customer. */
export const HomeBottomTabNavigator = createTabs({
  screenOptions: { headerShown: false, sceneStyle: { backgroundColor: 'transparent' } },
  screens: {
    TabHome: page(() => TabHomePage),
    TabService: notBuilt,
    TabImpact: notBuilt,
    TabSettings: notBuilt,
  },
});
