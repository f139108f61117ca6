type Log = (...details: unknown[]) => void;

const silent: Log = () => {};

/** Logs of one part of the app. They name a place in the code for whoever looks for a fault; the app prints nothing. */
export const makeNamespacedLogger = (_namespace: string) => ({
  log: (_level: string): Log => silent,
  info: silent,
  debug: silent,
  warn: silent,
  error: silent,
});
