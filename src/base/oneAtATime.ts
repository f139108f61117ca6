/**
 * Runs something once at a time. Whoever calls `join` meanwhile gets the end of the run under way, unless that is another
 * customer's: `begin` gives the test for it, as `untilReset` makes it. `start` runs it anew in any case.
 */
export function oneAtATime<Value, Given extends unknown[]>(
  begin: () => () => boolean,
  work: (isSame: () => boolean, ...given: Given) => Promise<Value>,
) {
  let running: { isSame(): boolean; end: Promise<Value> } | null = null;
  function start(...given: Given) {
    const isSame = begin();
    const end = work(isSame, ...given).finally(() => {
      if (running?.end === end) running = null;
    });
    running = { isSame, end };
    return end;
  }
  return { start, join: (...given: Given) => (running?.isSame() ? running.end : start(...given)) };
}
