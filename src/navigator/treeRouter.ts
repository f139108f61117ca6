import {
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Router,
  StackRouter,
  TabRouter,
} from '@react-navigation/native';

export type State = NavigationState;
export type Route = State['routes'][number];
export type Kind = 'stack' | 'switch' | 'tabs';

/** One navigator: its routes in order, their fixed parameters, the navigators inside. */
export type Tree = { kind: Kind; names: string[]; fixed: ParamListBase; inner: Record<string, Tree> };

/** Reads the tree from the configuration of the outermost navigator. */
export function readTree({ config }: { config: any }): Tree {
  const tree: Tree = { kind: config.UNSTABLE_router.kind, names: Object.keys(config.screens), fixed: {}, inner: {} };
  for (const [name, item] of Object.entries<any>(config.screens)) {
    // A page behind a getter is loaded by reading it, so it is left alone; navigators are never behind one.
    const isLazy = Object.getOwnPropertyDescriptor(item, 'screen')?.get;
    const screen = isLazy ? {} : (item.screen ?? item);
    tree.fixed[name] = item.initialParams;
    if (screen.config) tree.inner[name] = readTree(screen);
  }
  return tree;
}

const library: Record<Kind, Router<any, any>> = {
  stack: StackRouter({}),
  switch: StackRouter({}),
  tabs: TabRouter({ backBehavior: 'none' }),
};

/** Fills a state in: keys, fixed parameters, first pages, and the same in the navigators inside. */
export function complete(tree: Tree, state?: State | PartialState<State>): State {
  if (state?.stale === false) return state;
  const full: State = library[tree.kind].getRehydratedState(
    { routes: [], ...state }, // without routes, the library begins with the first page, or with all tabs
    { routeNames: tree.names, routeParamList: tree.fixed, routeGetIdList: {} },
  );
  const routes = full.routes.map((route) =>
    tree.inner[route.name] ? { ...route, state: complete(tree.inner[route.name], route.state) } : route,
  );
  return { ...full, routes };
}

const create = (tree: Tree, name: string, params?: object) => complete(tree, { routes: [{ name, params }] }).routes[0];

const withParams = (route: Route, params?: object): Route =>
  params ? { ...route, params: { ...route.params, ...params } } : route;

const put = (state: State, i: number, route: Route): State =>
  route === state.routes[i] ? state : { ...state, routes: state.routes.map((old, n) => (n === i ? route : old)) };

const topOf = (state: State, routes: Route[]): State => ({ ...state, routes, index: routes.length - 1 });

const add = (tree: Tree, state: State, route: Route) =>
  topOf(state, tree.kind === 'switch' ? [route] : [...state.routes, route]);

/** Brings a route to the front: a stack closes what lies above it, tabs only turn to it. */
const show = (tree: Tree, state: State, i: number, route: Route): State =>
  library[tree.kind].getStateForRouteFocus(put(state, i, route), route.key);

type Goal = { name: string; params?: { screen?: string; params?: object }; push?: boolean };

/** Looks for the name in the open navigators inside (front one first), then here, then in the closed ones inside. */
function open(tree: Tree, state: State, goal: Goal): State | null {
  return openInside(tree, state, goal) ?? openHere(tree, state, goal) ?? openClosed(tree, state, goal);
}

function openInside(tree: Tree, state: State, goal: Goal): State | null {
  const frontFirst = new Set([state.index, ...[...state.routes.keys()].reverse()]);
  for (const i of goal.push ? [state.index] : frontFirst) {
    const route = state.routes[i];
    const next = route.state && open(tree.inner[route.name], route.state as State, goal);
    if (next) return show(tree, state, i, { ...route, state: next });
  }
  return null;
}

function openHere(tree: Tree, state: State, { name, params: given, push }: Goal): State | null {
  if (!tree.names.includes(name)) return null;
  const inner = tree.inner[name];
  const { screen, params: screenParams, ...own } = given ?? {};
  const params = inner && given ? own : given;
  const i = push ? -1 : state.routes.findLastIndex((route) => route.name === name);
  let route = i < 0 ? create(tree, name, params) : withParams(state.routes[i], params);
  const next = inner && screen ? open(inner, route.state as State, { name: screen, params: screenParams }) : null;
  if (next) route = { ...route, state: next };
  return i < 0 ? add(tree, state, route) : show(tree, state, i, route);
}

function openClosed(tree: Tree, state: State, { name, params }: Goal): State | null {
  for (const outer of Object.keys(tree.inner).filter((o) => !state.routes.some((route) => route.name === o))) {
    const route = create(tree, outer);
    const next = open(tree.inner[outer], route.state as State, { name, params });
    if (next) return add(tree, state, { ...route, state: next });
  }
  return null;
}

/** Steps back in the innermost focused stack that can. */
function back(tree: Tree, state: State, count: number): State | null {
  const route = state.routes[state.index];
  const next = route.state && back(tree.inner[route.name], route.state as State, count);
  if (next) return put(state, state.index, { ...route, state: next });
  if (tree.kind !== 'stack' || state.index === 0) return null;
  return topOf(state, state.routes.slice(0, Math.max(1, state.index + 1 - count)));
}

type Change = (tree: Tree, state: State, i: number) => State | null;

/** Changes the navigator that holds the route of this key. undefined: no such route; null: that navigator is to go itself. */
function at(tree: Tree, state: State, key: string, change: Change): State | null | undefined {
  const here = state.routes.findIndex((route) => route.key === key);
  if (here >= 0) return change(tree, state, here);
  for (const [i, route] of state.routes.entries()) {
    const next = route.state && at(tree.inner[route.name], route.state as State, key, change);
    if (next !== undefined) return next ? put(state, i, { ...route, state: next }) : change(tree, state, i);
  }
  return undefined;
}

const close: Change = (tree, state, i) =>
  tree.kind === 'stack' && i > 0
    ? topOf(
        state,
        state.routes.filter((_, n) => n !== i),
      )
    : null;

/** The next state of the whole tree. null: nobody can handle the action; the same state: nothing to do. */
export function step(tree: Tree, state: State, action: NavigationAction): State | null {
  const { type, source, target } = action;
  const data: any = action.payload ?? {};
  const change = (key: string, how: Change) => at(tree, state, key, how) ?? state;
  switch (type) {
    case 'NAVIGATE':
      return open(tree, state, data);
    case 'PUSH':
      return open(tree, state, { ...data, push: true });
    case 'GO_BACK':
    case 'POP':
      return source ? change(source, close) : back(tree, state, data.count ?? 1);
    case 'SET_PARAMS':
      return change(source ?? leaf(state).key, (_, s, i) => put(s, i, withParams(s.routes[i], data.params)));
    case 'RESET':
      if (!source || target) return complete(tree, data);
      return change(source, (t, s) => ({ ...complete(t, data), key: s.key }));
    default:
      return null;
  }
}

/** The page that a state shows. */
export function leaf(state: State): Route {
  const route = state.routes[state.index];
  return route.state ? leaf(route.state as State) : route;
}
