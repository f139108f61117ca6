/*
 * Takes the app's state from the page's visibility: hidden is 'background', all else 'active'.
 * 'inactive' never comes up here.
 */
import type { AppStates } from './types';

const { document } = globalThis;

const states = {
  currentAppState: () => (document?.visibilityState === 'hidden' ? 'background' : 'active'),
  // Without a document nothing is ever told, but `remove` still works.
  onAppStateChange(listener) {
    const tell = () => listener(states.currentAppState());
    document?.addEventListener('visibilitychange', tell);
    return { remove: () => document?.removeEventListener('visibilitychange', tell) };
  },
} satisfies AppStates;

export const { currentAppState, onAppStateChange } = states;
