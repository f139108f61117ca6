export type Splash = {
  /** Keeps the launch picture until `hideSplash`. */
  keepSplash(): void;
  hideSplash(): void;
};
