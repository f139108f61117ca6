/**
 * Numbers reads that can overlap, so that no slow reply overwrites what was asked for later.
 * `start` gives the question to ask when the reply is there.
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
