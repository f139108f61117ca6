import { createTabs } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';

/** The tabs of a signed-in customer. */
export const HomeBottomTabNavigator = createTabs({
  screenOptions: { headerShown: false, sceneStyle: { backgroundColor: 'transparent' } },
  screens: { TabHome: notBuilt, TabService: notBuilt, TabImpact: notBuilt, TabSettings: notBuilt },
});
