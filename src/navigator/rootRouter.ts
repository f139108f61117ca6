import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { RouterOverride } from './navigators';
import { complete, leaf, type State, step, type Tree } from './treeRouter';

const codePage = 'OTPCodeInputModalPage';

export type Gate = {
  /** True when this page must not be shown before an SMS code was entered. */
  blocks(routeName: string): boolean;
  /** Called with the expiry of the new code and the action that was held back for it. */
  passed(otpExpiry: unknown, held: NavigationAction): void;
};

/** The root stack's router: every navigation of the app passes here, and restricted pages wait for an SMS code. */
export const rootRouter =
  (tree: Tree, gate: Gate): RouterOverride =>
  () => ({
    getInitialState: () => complete(tree),
    getStateForAction(state: State, action: NavigationAction) {
      // The phone's back button leaves the app: beneath lies the log-in, and many who have a PIN don't know their password.
      if (leaf(state).name === 'PINCodePage' && action.type === 'GO_BACK' && !action.source) return null;
      const next = step(tree, state, action);
      if (!next || next === state || !gate.blocks(leaf(next).name)) return next;
      // One code page is enough, and going back from it must not uncover the restricted page.
      if (leaf(state).name === codePage && action.type !== 'NAVIGATE') return state;
      const onSuccess = (otpExpiry: unknown) => gate.passed(otpExpiry, action);
      return step(tree, state, CommonActions.navigate(codePage, { onSuccess }));
    },
  });
