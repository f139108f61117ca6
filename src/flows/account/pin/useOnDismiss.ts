import { useAppNavigation, useRouteParams } from '../../../base/routeParams';

/** How the set-up of PIN and sensor ends: whoever opened it goes on, or else it only closes. */
export function useOnDismiss() {
  const navigation = useAppNavigation();
  const { onDismiss } = useRouteParams<'SetBioAuthModalPage'>();
  return onDismiss ?? (() => navigation.getParent()?.goBack());
}
