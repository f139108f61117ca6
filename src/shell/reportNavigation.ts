import type { NavigationAction } from '@react-navigation/native';
import { Actioner, keyDefs } from '../base/Actioner';

/** Raises the navigation keys for what the customer sees after the given actions. */
export function reportNavigation(routeName: string, actions: NavigationAction[]) {
  const branchContentParams = {
    contentDescription: `View_${routeName}`,
    contentMetadata: { customMetadata: { page: routeName } },
  };
  for (const { type, source } of actions) {
    if (type === 'NAVIGATE') Actioner.trigger(keyDefs.NAVIGATE, { routeName, branchContentParams });
    // Pages close themselves; the phone's back button, which is nobody's own, is not reported.
    if (type === 'POP' || (type === 'GO_BACK' && source)) Actioner.trigger(keyDefs.POP, { routeName });
  }
}
