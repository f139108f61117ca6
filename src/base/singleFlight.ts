/**
 * Single flight: concurrent `join` calls share the running promise, unless it is another customer's (`begin`, see
 * `untilReset`). `start` always runs anew.
 */
export function singleFlight<Value, Given extends unknown[]>(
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
