/** Drops stale responses: those requested before one that has already arrived. `start` returns the check. */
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
