import type { AppState, AppStates } from './types';

let state: AppState = 'active';
const listeners = new Set<(state: AppState) => void>();

/** Stands for the phone in tests: `jest.mock('…/native/appState', () => require('…/native/appState/forTests'))`. */
const states = {
  currentAppState: () => state,
  onAppStateChange(listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
} satisfies AppStates;

export const { currentAppState, onAppStateChange } = states;

/** Puts the app into another state. */
export function turn(next: AppState) {
  state = next;
  for (const listener of [...listeners]) listener(next);
}
