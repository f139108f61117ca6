import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { Router } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { coveredLayout } from './coveredLayout';
import { createSwitchNavigator } from './createSwitchNavigator';
import type { Kind } from './treeRouter';

export type RouterOverride = (own: Router<any, any>) => Partial<Router<any, any>>;

/** The library's navigator, except that its actions go up to the root, whose router knows the whole tree. */
const inTree = (create: (config: any) => unknown, kind: Kind) => {
  const up: RouterOverride = (own) => ({
    // A view addresses its own navigator, for instance when a swipe ends; only that stays here.
    getStateForAction: (state, action, options) =>
      action.target === state.key || (action.type === 'RESET' && !action.source)
        ? own.getStateForAction(state, action, options)
        : null,
  });
  return (config: object) =>
    create({ screenLayout: coveredLayout, ...config, UNSTABLE_router: Object.assign(up, { kind }) });
};

/**
 * On phones, plain views hold the pages: the kit's own ones can end the app when two pages change at once, and Android
 * offers no saved passwords in them. Browsers need the kit's: plain ones have no layout there.
 */
const detachInactiveScreens = Platform.OS === 'web';

export const createStack = inTree(
  (config) => createStackNavigator({ detachInactiveScreens, ...config }),
  'stack',
) as typeof createStackNavigator;

/** Shows one route at a time; a route that is left starts anew. */
export const createSwitch = inTree(createSwitchNavigator, 'switch') as typeof createStackNavigator;

export const createTabs = inTree(createBottomTabNavigator, 'tabs') as typeof createBottomTabNavigator;

/** A page whose code runs when it is first opened. */
export const page = <Page extends ComponentType<any>, More extends object>(load: () => Page, more?: More) => ({
  ...(more as More),
  get screen() {
    return load();
  },
});
