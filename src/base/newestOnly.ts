/**
 * Numbers requests that can overlap, so that only the newest reply counts.
 * `start` gives the test to make when the reply is there; `drop` makes every reply still on its way count for nothing.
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
