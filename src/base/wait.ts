export const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Runs an operation and takes at least the given time, so that a loading state doesn't flicker. A failure comes at once. */
export async function block<Value>(operation: () => Value | Promise<Value>, minimum: number): Promise<Value> {
  const start = performance.now(); // a clock that nobody can set back
  const value = await operation();
  const left = minimum - (performance.now() - start);
  if (left > 0) await wait(left);
  return value;
}
