import { currentAppState, onAppStateChange } from '../native/appState';
import { untilState } from './untilState';
import { wait } from './wait';

const appState = {
  getState: () => currentAppState(),
  subscribe: (listener: () => void) => onAppStateChange(listener).remove,
};

/** Resolves once the app is in front, at once when it already is. */
export const untilInFront = () => untilState(appState, (state) => state === 'active');

/** Whether the customer is just leaving the app: Android reports it only once their swipe has ended. */
export const isLeftSoon = (within = 1000) =>
  Promise.race([untilState(appState, (state) => state === 'background').then(() => true), wait(within)]);
