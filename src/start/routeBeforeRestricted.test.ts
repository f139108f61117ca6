/*
 * Checks which page `routeBeforeRestricted` finds below the pages that ask for a code, in a tree
 * of nested navigators.
 */
import type { RouteNode } from '../base/NavigationService';
import { routeBeforeRestricted } from './routeBeforeRestricted';

const page = (routeName: string): RouteNode => ({ routeName });
/**
 * `index` stays 0 even for the tabs, yet 'TabSettings' is expected over them: the last route
 * listed counts.
 */
const navigator = (routeName: string, ...routes: RouteNode[]): RouteNode => ({ routeName, routes, index: 0 });
const isRestricted = (name: string) => ['ProfilePage', 'ChangePasswordCurrentPasswordPage'].includes(name);

const tabs = navigator('HomeBottomTabNavigator', page('TabHome'), page('TabSettings'));
const code = page('OTPCodeInputModalPage');

test.each([
  ['none is open', [tabs, page('SecurityPage')], undefined],
  ['over the tabs', [tabs, page('ProfilePage')], 'TabSettings'],
  ['over another page', [tabs, page('SecurityPage'), page('ProfilePage')], 'SecurityPage'],
  [
    'the first page of its stack',
    [tabs, page('SecurityPage'), navigator('ChangePasswordStack', page('ChangePasswordCurrentPasswordPage'))],
    'SecurityPage',
  ],
  ['one over the other', [tabs, page('ProfilePage'), page('ProfilePage')], 'TabSettings'],
])('the page before the one that asks for a code: %s', (_, routes, expected) => {
  // The code page lies beside the home stack, as the topmost route. Of two restricted pages in a
  // row, the result lies before the first.
  expect(routeBeforeRestricted({ routes: [navigator('HomeStack', ...routes), code] }, isRestricted)).toBe(expected);
});
