/**
 * The states an app can be in, and how to read and follow them.
 */
export type AppState = 'active' | 'inactive' | 'background';

export type AppStates = {
  currentAppState(): AppState;
  onAppStateChange(listener: (state: AppState) => void): { remove(): void };
};
