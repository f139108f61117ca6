import { NavigationService, type RouteNode } from '../base/NavigationService';
import type { RouteName } from '../base/RouteNames';

/**
 * The page that lies before the last one that asks for a security code; nothing when no such page is open.
 * Navigators are skipped: opened by name, one may show the restricted page again.
 */
export function routeBeforeRestricted(state: RouteNode | undefined, isRestricted: (name: string) => boolean) {
  if (!state) return undefined;
  const routes = NavigationService.flattenNavigateStateTree(state)
    .filter(({ routeName, routes: inner }) => routeName !== 'OTPCodeInputModalPage' && !inner)
    .map(({ routeName }) => routeName as RouteName);
  const restricted = routes.findLastIndex(isRestricted);
  return restricted < 0 ? undefined : routes.slice(0, restricted).findLast((name) => !isRestricted(name));
}
