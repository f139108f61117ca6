/** Waits, without keeping a sandbox alive that is otherwise done. */
export const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds).unref();
  });

/** Longer than any request of the app waits. */
export const FOR_EVER = 120_000;
