/*
 * Checks the navigation rules on plain state objects, without drawing anything. A small tree
 * stands for the app's navigators; helpers run actions through `step` and turn the result into a
 * readable path or a route's key. The last group sends actions through `rootRouter` instead, with
 * a gate that the tests open and shut. States are never changed in place, so a test can keep an
 * earlier one and compare by identity where nothing should happen.
 */
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { rootRouter } from './rootRouter';
import { complete, type Kind, leaf, type State, step, type Tree } from './treeRouter';

const navigator = (kind: Kind, names: string[], inner: Record<string, Tree> = {}, fixed = {}): Tree => ({
  kind,
  names,
  inner,
  fixed,
});

/**
 * `PlanPage` has a fixed parameter, which the test of parameters expects as a default.
 */
const home = navigator(
  'stack',
  ['Tabs', 'PlanPage', 'ProfilePage'],
  {
    Tabs: navigator('tabs', ['TabHome', 'TabImpact']),
  },
  { PlanPage: { navbarTitle: 'Plan' } },
);
/**
 * Some names occur twice on purpose: `VerifyingPage` in two stacks, `ListPage` in the root and in
 * `FormStack`. The order of the names matters, as closed navigators are searched in it.
 */
const tree = navigator('stack', ['Switch', 'CheckStack', 'FormStack', 'ListPage', 'OTPCodeInputModalPage'], {
  Switch: navigator('switch', ['IntroPage', 'Buy', 'Home'], {
    Buy: navigator('stack', ['Welcome', 'Choose', 'Summary']),
    Home: home,
  }),
  CheckStack: navigator('stack', ['Setup', 'VerifyingPage']),
  FormStack: navigator('stack', ['NamePage', 'VerifyingPage', 'ListPage']),
});

const { navigate, goBack, reset, setParams } = CommonActions;

/** The open pages from the outside in, such as "Switch/Home/Tabs/TabHome". */
const path = (state: State): string => {
  const route = state.routes[state.index];
  return route.state ? `${route.name}/${path(route.state as State)}` : route.name;
};
/**
 * An action that nobody handles gives null and leaves the state as it was, so the next action goes
 * on from there.
 */
const stateAfter = (...actions: NavigationAction[]) =>
  actions.reduce<State>((state, action) => step(tree, state, action) ?? state, complete(tree));
/**
 * Searches depth first and gives the first match, or an empty text when no open route has the
 * name.
 */
const key = (state: State, name: string): string => {
  const found = state.routes.flatMap((r) => (r.name === name ? [r.key] : r.state ? [key(r.state as State, name)] : []));
  return found.find(Boolean) ?? '';
};

// Each row starts from a fresh state: title, actions, expected path. For "a tab beneath pages and
// modals", `TabImpact` is found in the open tabs, and bringing those to the front closes
// `ListPage` in the root and `PlanPage` in `Home`.
test.each([
  ['the first page of everything', [], 'Switch/IntroPage'],
  ["a stack's name opens its first page", [navigate('Buy')], 'Switch/Buy/Welcome'],
  ['a page of a closed stack lies over its first page', [navigate('Summary'), goBack()], 'Switch/Buy/Welcome'],
  [
    'by name back to an open page',
    [navigate('Choose'), navigate('Summary'), navigate('Welcome')],
    'Switch/Buy/Welcome',
  ],
  [
    'a tab beneath pages and modals',
    [navigate('Home'), navigate('PlanPage'), navigate('ListPage'), navigate('TabImpact')],
    'Switch/Home/Tabs/TabImpact',
  ],
  ['a name in several closed stacks opens in the first', [navigate('VerifyingPage')], 'CheckStack/VerifyingPage'],
  ['the nearest page of a name', [navigate('FormStack'), navigate('ListPage')], 'FormStack/ListPage'],
  [
    'a page of a given stack',
    [navigate('Setup'), navigate('FormStack'), navigate('CheckStack', { screen: 'VerifyingPage' })],
    'CheckStack/VerifyingPage',
  ],
  ['back from a first page closes its stack', [navigate('FormStack'), goBack()], 'Switch/IntroPage'],
  ['no way back between the routes of a switch', [navigate('Buy'), goBack()], 'Switch/Buy/Welcome'],
  ['an unknown name changes nothing', [navigate('Nowhere')], 'Switch/IntroPage'],
])('%s', (_, actions, expected) => expect(path(stateAfter(...actions))).toBe(expected));

// Opening `TabImpact` replaces `Buy`, as a switch holds a single route; so `Buy` later begins at
// `Welcome`, not at `Summary`. Navigating to `Home` while it is open leaves `PlanPage` in front,
// and only `goBack` closes it.
test('a left route of the switch starts anew, tabs keep theirs', () => {
  const state = stateAfter(
    navigate('Summary'),
    navigate('TabImpact'),
    navigate('PlanPage'),
    navigate('Home'),
    goBack(),
  );
  expect(path(state)).toBe('Switch/Home/Tabs/TabImpact');
  expect(path(step(tree, state, navigate('Buy'))!)).toBe('Switch/Buy/Welcome');
});

// The second `navigate` finds `PlanPage` open and adds `b` to its parameters. A push always
// creates a route, so `a` and `b` are missing from the copy, and its own title wins over the fixed
// one.
test('parameters: fixed ones are defaults, later ones are merged, a second copy starts afresh', () => {
  const first = stateAfter(navigate('Home'), navigate('PlanPage', { a: 1 }), navigate('PlanPage', { b: 2 }));
  expect(leaf(first).params).toEqual({ navbarTitle: 'Plan', a: 1, b: 2 });
  const second = step(tree, first, StackActions.push('PlanPage', { navbarTitle: 'Other' }))!;
  expect(leaf(second).params).toEqual({ navbarTitle: 'Other' });
  // The same key shows that going back uncovers the first copy itself, not a new route.
  expect(leaf(step(tree, second, goBack())!).key).toBe(leaf(first).key);
});

// With a `source`, going back removes that route wherever it lies, so `ProfilePage` stays in
// front. Repeating it finds no such key and must return the very same object.
test('a page closes itself by its key: from beneath, and harmlessly when it is gone', () => {
  const state = stateAfter(navigate('Home'), navigate('PlanPage'), navigate('ProfilePage'));
  const close = { ...goBack(), source: key(state, 'PlanPage') };
  const closed = step(tree, state, close)!;
  expect(path(closed)).toBe('Switch/Home/ProfilePage');
  expect(path(step(tree, closed, goBack())!)).toBe('Switch/Home/Tabs/TabHome');
  expect(step(tree, closed, close)).toBe(closed);
});

// `Setup` is the first page of its stack and can't be removed from it, so the root removes
// `CheckStack` as a whole.
test('a page in a stack of its own closes the stack, and parameters reach a covered page', () => {
  const state = stateAfter(navigate('FormStack'), navigate('CheckStack'));
  expect(path(step(tree, state, { ...goBack(), source: key(state, 'Setup') })!)).toBe('FormStack/NamePage');
  const changed = step(tree, state, { ...setParams({ a: 1 }), source: key(state, 'NamePage') })!;
  expect(leaf(step(tree, changed, goBack())!).params).toEqual({ a: 1 });
});

// The reset replaces only the routes of `Home`, the navigator that holds the source. `Tabs` keeps
// its key but gets a new inner state, which begins with the first tab.
test('a reset keeps the keys that it names', () => {
  const state = stateAfter(navigate('Home'), navigate('PlanPage'), navigate('ProfilePage'));
  const tabs = key(state, 'Tabs');
  const action = { ...reset({ index: 0, routes: [{ name: 'Tabs', key: tabs }] }), source: key(state, 'ProfilePage') };
  const next = step(tree, state, action)!;
  expect(path(next)).toBe('Switch/Home/Tabs/TabHome');
  expect(key(next, 'Tabs')).toBe(tabs);
});

// `held` and `open` are shared by both tests, so the first one shuts the gate again at its end.
// The router's argument can be empty because `rootRouter` ignores it.
describe('restricted pages', () => {
  const held: NavigationAction[] = [];
  let open = false;
  const router = rootRouter(tree, {
    blocks: (name) => name === 'ProfilePage' && !open,
    passed: (_, action) => held.push(action),
  })({} as never);
  const go = (state: State, action: NavigationAction) => router.getStateForAction!(state, action, {} as never) as State;

  test('wait for a code, and open once it was entered', () => {
    const before = stateAfter(navigate('Home'), navigate('PlanPage'));
    // The gate swaps the navigation for the code page, whose `onSuccess` hands the held action to
    // `passed`.
    const waiting = go(before, navigate('ProfilePage', { a: 1 }));
    expect(path(waiting)).toBe('OTPCodeInputModalPage');
    expect(path(go(waiting, goBack()))).toBe('Switch/Home/PlanPage');
    (leaf(waiting).params as { onSuccess(expiry: string): void }).onSuccess('later');
    open = true;
    // Once open, the gate lets the held action through when it is sent again from `PlanPage`.
    expect(path(go(go(waiting, goBack()), held[0]))).toBe('Switch/Home/ProfilePage');
    open = false;
  });

  test('back on the code page never uncovers one, and no second code page opens', () => {
    // `stateAfter` uses `step` directly and so bypasses the gate, which is how `ProfilePage` gets
    // beneath the code page here.
    const over = stateAfter(navigate('Home'), navigate('ProfilePage'), navigate('OTPCodeInputModalPage'));
    expect(go(over, goBack())).toBe(over);
    // The code page is already open, so it is found by name and only gets a new `onSuccess` for
    // the latest action.
    expect(go(over, navigate('ProfilePage')).routes.filter((r) => r.name === 'OTPCodeInputModalPage')).toHaveLength(1);
  });
});
