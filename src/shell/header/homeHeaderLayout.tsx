import type { ReactElement, ReactNode } from 'react';
import type { AppNavigation } from '../../base/routeParams';
import type { Route, State } from '../../navigator/treeRouter';
import { NavBarDashboard } from './NavBarDashboard';

type Props = { state: object; navigation: object; children: ReactNode };

/** The page that a header speaks of: the open tab, or the page on top of an inner stack. It looks no deeper. */
function focusedRoute({ routes, index }: State): Route {
  const { state } = routes[index];
  return state ? (state as State).routes[state.index ?? 0] : routes[index];
}

/** Puts one header over all pages of the home stack. */
export function homeHeaderLayout({ state, navigation, children }: Props): ReactElement {
  const { params } = focusedRoute(state as State);
  return (
    <>
      {children}
      <NavBarDashboard
        params={params}
        isFirstPage={(state as State).index === 0}
        navigation={navigation as AppNavigation}
      />
    </>
  );
}
