/**
 * Drops stale responses: only the latest request counts.
 * `start` returns the check; `drop` makes all pending responses stale.
 */
export function newestOnly() {
  let newest = 0;
  return {
    start() {
      newest += 1;
      const mine = newest;
      return () => mine === newest;
    },
    drop() {
      newest += 1;
    },
  };
}
