import { createTabs, page } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { TabHomePlaceholderPage } from './TabHomePlaceholderPage';

/** The tabs of a signed-in customer. */
export const HomeBottomTabNavigator = createTabs({
  screenOptions: { headerShown: false, sceneStyle: { backgroundColor: 'transparent' } },
  screens: {
    TabHome: page(() => TabHomePlaceholderPage),
    TabService: notBuilt,
    TabImpact: notBuilt,
    TabSettings: notBuilt,
  },
});
