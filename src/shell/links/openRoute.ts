import { NavigationService } from '../../base/NavigationService';
import type { RouteParams } from '../../base/routeParams';
import { FreshContext } from '../../stores/chat/FreshContext';

/** Opens a page whose name only a link knows. The help and the chat lie above all pages, and would hide it. */
export function openRoute(name: string, params?: object) {
  FreshContext.getState().closeChat();
  return NavigationService.open(name as keyof RouteParams, params as never);
}
