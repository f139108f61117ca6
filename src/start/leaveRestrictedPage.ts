import { StackActions } from '@react-navigation/native';
import { NavigationService } from '../base/NavigationService';
import type { RouteParams } from '../base/routeParams';
import { SDKContext } from '../client/SDKContext';
import { routeBeforeRestricted } from './routeBeforeRestricted';

/** Without a security code the customer can't stay on a page that asks for one. */
export function leaveRestrictedPage() {
  const gate = SDKContext.getState().otpAuthenticatorRef.current;
  const before = routeBeforeRestricted(NavigationService.getState(), (name) => gate.isRestrictedRoute(name));
  if (before) NavigationService.navigate(before as keyof RouteParams);
  else NavigationService.dispatch(StackActions.pop());
}
