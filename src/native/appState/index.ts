/*
 * Gives the phone's state and its changes, both through `read`, so that callers meet only the
 * three states of `AppState`.
 */
import { AppState as Phone } from 'react-native';
import type { AppState, AppStates } from './types';

/**
 * Whatever else the phone says, such as "unknown", counts as 'background'.
 */
const read = (state: string): AppState => (state === 'active' || state === 'inactive' ? state : 'background');

const states = {
  currentAppState: () => read(Phone.currentState),
  onAppStateChange: (listener) => Phone.addEventListener('change', (state) => listener(read(state))),
} satisfies AppStates;

export const { currentAppState, onAppStateChange } = states;
