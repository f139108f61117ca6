export const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Rejects after a timeout. The work itself isn't cancelled. */
export async function withTimeout<Value>(work: Promise<Value>, longest: number): Promise<Value> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Nothing came within ${longest} ms`)), longest);
  });
  return Promise.race([work, tooLong]).finally(() => clearTimeout(timer));
}

/** Runs an operation and takes at least the given time, so that a loading state doesn't flicker. A failure comes at once. */
export async function block<Value>(operation: () => Value | Promise<Value>, minimum: number): Promise<Value> {
  const start = performance.now(); // monotonic
  const value = await operation();
  const left = minimum - (performance.now() - start);
  if (left > 0) await wait(left);
  return value;
}
