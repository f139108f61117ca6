import type { NavigationAction } from '@react-navigation/native';
import { Actioner, keyDefs } from '../base/Actioner';

/** Raises the navigation keys for what the customer sees after the given actions. */
export function reportNavigation(routeName: string, actions: NavigationAction[]) {
  const branchContentParams = {
    contentDescription: `View_${routeName}`,
    contentMetadata: { customMetadata: { page: routeName } },
  };
  for (const { type } of actions) {
    if (type === 'NAVIGATE') Actioner.trigger(keyDefs.NAVIGATE, { routeName, branchContentParams });
    if (type === 'POP') Actioner.trigger(keyDefs.POP, { routeName });
  }
}
