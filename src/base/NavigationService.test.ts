/*
 * Tests the service in two ways: by handing a hand-made state to its pure functions, and by
 * calling it with no navigator or with a stub. The navigator is held in a variable of the module
 * and is never reset here, so the tests depend on their order. The one that expects no navigator
 * has to come first, and the one that sets the stub comes last.
 */
import { makeRouteNameMap, NavigationService, type RouteNode } from './NavigationService';

/**
 * Index 1 puts `legal` in front. The two routes named `LegalPage` differ only in their keys, which
 * shows which one a lookup by name returns.
 */
const state: RouteNode = {
  key: 'root',
  index: 1,
  routes: [
    { routeName: 'HomeStack', key: 'home', index: 0, routes: [{ routeName: 'TabHome', key: 'tab' }] },
    { routeName: 'LegalPage', key: 'legal' },
    { routeName: 'LegalPage', key: 'later' },
  ],
};

test('nothing happens while there is no navigator', () => {
  expect(NavigationService.hasNavigator()).toBe(false);
  NavigationService.navigate('TabHome');
  NavigationService.close('key');
  // References are kept only once there is a navigator, so this one is dropped, and `getRef`
  // answers with an empty holder instead of undefined. Callers can read `current` without a check.
  NavigationService.injectRefs({ serviceRef: { current: 'service' } });
  expect(NavigationService.getRef('serviceRef')).toEqual({ current: undefined });
  expect(NavigationService.getActiveRoute()).toBeUndefined();
});

test('the view of a state', () => {
  // The search follows `index` down until a route has no routes of its own. Index 1 ends at
  // `legal` at once; index 0 leads into `HomeStack` and on to its tab.
  expect(NavigationService.getActiveRoute(state)).toMatchObject({ key: 'legal' });
  expect(NavigationService.getActiveRoute({ ...state, index: 0 })).toMatchObject({ routeName: 'TabHome' });
  expect(NavigationService.getCurrentRouteName(state)).toBe('LegalPage');
  // A node without an index counts as the end of the path, and its key stands in for the missing
  // route name.
  expect(NavigationService.getCurrentRouteName({ key: 'only a key' })).toBe('only a key');
  // Each parent comes before its children, and a whole branch before the next sibling.
  // `makeRouteNameMap` relies on this order: the later entry of the same name overwrites the
  // earlier one.
  expect(NavigationService.flattenNavigateStateTree(state).map(({ key }) => key)).toEqual([
    'root',
    'home',
    'tab',
    'legal',
    'later',
  ]);
  expect(makeRouteNameMap(state).get('LegalPage')).toMatchObject({ key: 'later' });
});

test('a page that could not open yet closes no other in its place', () => {
  // With no navigator yet there is no active route, so the handle is made without a key.
  const page = NavigationService.open('LoadingModal');
  const dispatch = jest.fn();
  // The stub reports that it is ready, so a dispatched action would reach the mock. Otherwise the
  // service would hold the action back by itself, and the test would prove nothing about `close`.
  NavigationService.setTopLevelNavigator({ isReady: () => true, getState: () => undefined, dispatch } as any);
  page.close();
  expect(dispatch).not.toHaveBeenCalled();
});
