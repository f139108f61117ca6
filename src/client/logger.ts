type Log = (...details: unknown[]) => void;

const silent: Log = () => {};

/** Logs of one part of the app. They mark places in the code, but print nothing. */
export const makeNamespacedLogger = (_namespace: string) => ({
  log: (_level: string): Log => silent,
  info: silent,
  debug: silent,
  warn: silent,
  error: silent,
});
