import {
  CommonActions,
  createNavigationContainerRef,
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { NavigationService, type RouteNode } from '../base/NavigationService';
import { onBackButton } from '../native/backButton';
import { type Gate, rootRouter } from '../navigator/rootRouter';
import { readTree } from '../navigator/treeRouter';
import { RootModalStack } from './navigationTree';

/** Restricted pages wait for an SMS code, but only while the service in use is active. */
const gate: Gate = {
  blocks: (routeName) =>
    Boolean(NavigationService.getRef('serviceRef')?.current?.isActivationCompleted) &&
    Boolean(NavigationService.getRef('otpAuthenticatorRef')?.current?.shouldBlock(routeName)),
  passed(otpExpiry, held) {
    NavigationService.getRef('otpAuthenticatorRef')?.current?.set({ otpExpiry, isAuthed: true });
    setTimeout(() => NavigationService.dispatch(held), 100);
  },
};

const Root = RootModalStack.getComponent();
const router = rootRouter(readTree(RootModalStack), gate);
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
/** Names of routes say nothing to customers. */
const documentTitle = { formatter: () => 'Tarvel' };
const navigationRef = createNavigationContainerRef();

type Props = {
  onReady?: () => void;
  /** Called after each change with the new state and the actions that led to it. */
  onNavigationStateChange?: (state: RouteNode, actions: NavigationAction[]) => void;
};

/** The one navigator of the app. It doesn't follow when only the background behind it is drawn again. */
export const AppNavigator = memo(function AppNavigator({ onReady, onNavigationStateChange }: Props) {
  useEffect(() => {
    const actions: NavigationAction[] = [];
    const report = () => {
      const state = NavigationService.getState();
      if (state) onNavigationStateChange?.(state, actions.splice(0));
    };
    const subscriptions = [
      // Actions are announced before they change the state. Two in a row cause one state event: too late for the first.
      navigationRef.addListener('__unsafe_action__', ({ data }) => {
        if (data.noop) return;
        if (actions.length) report();
        actions.push(data.action);
      }),
      navigationRef.addListener('state', report),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [onNavigationStateChange]);

  // The first handler, and so the last to be asked: one step back. On the last page the phone leaves the app.
  useEffect(() => {
    const handle = onBackButton(() => {
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.dispatch(CommonActions.goBack());
      return true;
    });
    return () => handle.remove();
  }, []);

  const attach = () => {
    NavigationService.setTopLevelNavigator(navigationRef as never);
    onReady?.();
  };
  return (
    <NavigationContainer ref={navigationRef} theme={theme} documentTitle={documentTitle} onReady={attach}>
      <Root UNSTABLE_router={router} />
    </NavigationContainer>
  );
});
