import type { AppNavigation } from '../../../base/routeParams';

/** Puts the plan list in the place of the page in front. */
export function openPlanList(navigation: AppNavigation) {
  const { routes } = navigation.getState();
  navigation.reset({ index: routes.length - 1, routes: [...routes.slice(0, -1), { name: 'ChoosePlanPage' }] as never });
}
