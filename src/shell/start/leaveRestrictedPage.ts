import { CommonActions } from '@react-navigation/native';
import { NavigationService, type RouteNode } from '../../base/NavigationService';
import { RouteNames } from '../../base/RouteNames';
import type { RouteParams } from '../../base/routeParams';
import { SDKContext } from '../../client/SDKContext';

/** Leaves the page that asks for a security code, and every one like it, for the page before. */
export function leaveRestrictedPage() {
  const state = NavigationService.getState();
  const isRestricted = ({ routeName = '' }: RouteNode) =>
    SDKContext.getState().otpAuthenticatorRef.current.isRestrictedRoute(routeName);
  // Pages only: a stack would open again at its first page, which may be the restricted one.
  const pages = state ? NavigationService.flattenNavigateStateTree(state).filter((node) => !node.routes) : [];
  const topFirst = pages.reverse().filter(({ routeName }) => routeName !== RouteNames.OTPCodeInputModalPage);
  const restricted = topFirst.findIndex(isRestricted);
  const before = restricted < 0 ? undefined : topFirst.slice(restricted).find((page) => !isRestricted(page));
  if (before) NavigationService.navigate(before.routeName as keyof RouteParams);
  else NavigationService.dispatch(CommonActions.goBack());
}
