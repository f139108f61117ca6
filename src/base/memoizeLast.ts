/** Memoizes the last call. */
export function memoizeLast<Args extends unknown[], Value>(work: (...args: Args) => Value) {
  // One entry per memoized function: calls that alternate between two sets of arguments run `work`
  // each time.
  let last: { args: Args; value: Value } | undefined;
  return (...args: Args): Value => {
    // Arguments are compared by identity, so an equal but newly built object or array counts as a
    // change. If `work` throws, the assignment doesn't happen and the earlier entry stays.
    if (!last || args.some((arg, i) => arg !== last?.args[i])) last = { args, value: work(...args) };
    return last.value;
  };
}
