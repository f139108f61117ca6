import { NavigationService } from '../../base/NavigationService';
import type { RouteParams } from '../../base/routeParams';
import { FreshContext } from '../../stores/chat/FreshContext';

/** Opens a page whose name only a link knows. The help and the chat lie above all pages, and would hide it. */
export function openRoute(name: string, params?: object) {
  FreshContext.getState().closeChat();
  NavigationService.navigate(name as keyof RouteParams, params as never);
}

/** Opens a page and gives the way to close it, which does nothing when somebody else has closed it before. */
export function openClosable(name: keyof RouteParams, params?: object) {
  openRoute(name, params);
  const key = NavigationService.getActiveRoute()?.key;
  return () => {
    if (key) NavigationService.close(key);
  };
}
