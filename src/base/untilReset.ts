/**
 * Tells the replies that belong to the present customer from those that arrive after a reset.
 * `begin` gives the test to make when the reply is there.
 */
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
