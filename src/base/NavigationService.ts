import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import type { RouteParams } from './routeParams';

/** A navigator or a page, as code outside the pages sees it. The outermost navigator has no route name. */
export type RouteNode = {
  routeName?: string;
  key?: string;
  params?: Readonly<Record<string, any>>;
  routes?: RouteNode[];
  index?: number;
};

type Navigator = NavigationContainerRef<any>;
type Holder = { current: any };
type LibraryState = NavigationState | PartialState<NavigationState>;

let navigator: Navigator | undefined;
let references: Record<string, Holder> = {};

function nodeOf(state: LibraryState): RouteNode {
  const routes = state.routes.map(({ name, key, params, state: inner }) => ({
    ...(inner && nodeOf(inner)),
    routeName: name,
    key,
    params,
  }));
  return { key: state.key, routes, index: state.index ?? routes.length - 1 };
}

function getState(): RouteNode | undefined {
  const state = navigator?.isReady() ? navigator.getState() : undefined;
  return state && nodeOf(state);
}

function getActiveRoute(state: RouteNode | undefined = getState()): RouteNode | undefined {
  const child = state?.routes?.[state.index ?? 0];
  return child?.routes ? getActiveRoute(child) : child;
}

function getCurrentRouteName(state?: RouteNode): string | undefined {
  if (!state) return undefined;
  if (state.index === undefined) return state.routeName ?? state.key;
  return getCurrentRouteName(state.routes?.[state.index]);
}

const flattenNavigateStateTree = (state: RouteNode): RouteNode[] => [
  state,
  ...(state.routes ?? []).flatMap(flattenNavigateStateTree),
];

type Params<Name extends keyof RouteParams> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

const dispatch = (action: NavigationAction) => {
  if (navigator?.isReady()) navigator.dispatch(action);
};

/** Moves between pages from code that is no page, and tells which page is in front. */
export const NavigationService = {
  setTopLevelNavigator(next: Navigator) {
    navigator = next;
  },
  getNavigator: () => navigator,
  hasNavigator: () => navigator !== undefined,
  getState,
  navigate: <Name extends keyof RouteParams>(routeName: Name, ...[params]: Params<Name>) =>
    dispatch(CommonActions.navigate(routeName, params)),
  push: <Name extends keyof RouteParams>(routeName: Name, ...[params]: Params<Name>) =>
    dispatch(StackActions.push(routeName, params)),
  /** Like `navigate`, for who has to close the page again or ask whether it is in front. */
  open<Name extends keyof RouteParams>(routeName: Name, ...params: Params<Name>) {
    NavigationService.navigate(routeName, ...params);
    const key = getActiveRoute()?.key;
    return {
      isFocused: () => getActiveRoute()?.key === key,
      close() {
        if (key) NavigationService.close(key);
      },
    };
  },
  dispatch,
  /** Closes the page with this key, wherever it lies; nothing happens when it is already gone. */
  close: (key: string) => dispatch({ ...StackActions.pop(), source: key }),
  /** Keeps references beside the navigator, for code that has no access to the stores. */
  injectRefs(refs: Record<string, Holder>) {
    if (navigator) references = { ...references, ...refs };
  },
  getRef: (name: string): Holder | undefined => (navigator ? references[name] : { current: undefined }),
  getActiveRoute,
  getCurrentRouteName,
  flattenNavigateStateTree,
};

/** From route name to route; of a page that is open twice the later one. */
export const makeRouteNameMap = (state: RouteNode) =>
  new Map(flattenNavigateStateTree(state).flatMap((node) => (node.routeName ? [[node.routeName, node] as const] : [])));
