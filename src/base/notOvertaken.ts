/**
 * Drops stale responses: those requested before one that has already arrived. `start` returns the check. Where that is
 * true, it also makes all earlier requests stale.
 */
export function notOvertaken() {
  let begun = 0;
  let shown = 0;
  return {
    start() {
      begun += 1;
      const mine = begun;
      return () => {
        if (mine < shown) return false;
        shown = mine;
        return true;
      };
    },
  };
}
