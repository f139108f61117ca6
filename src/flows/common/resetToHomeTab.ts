import type { AppNavigation } from '../../base/routeParams';
import type { State } from '../../navigator/treeRouter';

/** Long enough for the pages under the closing one to be gone. */
const RESET_TIME = 20;

/**
 * Leaves a page over the home's header for the tab that was open before. Whatever had led here goes first, so that it
 * doesn't come into sight while the page slides away.
 */
export function resetToHomeTab(navigation: AppNavigation) {
  const { routes } = navigation.getState() as State;
  const [home] = routes;
  const page = routes.at(-1)!;
  const [tabs] = (home.state as State).routes;
  navigation.reset({
    index: 1,
    routes: [{ name: home.name, key: home.key, state: { routes: [tabs] } }, page],
  } as never);
  setTimeout(() => navigation.navigate('HomeStack', { transition: 'slideFromLeft' }), RESET_TIME);
}
