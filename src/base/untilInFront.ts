import { currentAppState, onAppStateChange } from '../native/appState';
import { untilState } from './untilState';

const appState = {
  getState: () => currentAppState(),
  subscribe: (listener: () => void) => onAppStateChange(listener).remove,
};

/** Resolves once the app is in front, at once when it already is. */
export const untilInFront = () => untilState(appState, (state) => state === 'active');
