/** Drops stale responses: those requested before the last `reset`. `begin` returns the check. */
export function untilReset() {
  let resets = 0;
  return {
    begin() {
      const mine = resets;
      return () => mine === resets;
    },
    reset() {
      resets += 1;
    },
  };
}
