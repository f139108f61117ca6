/** What the back end says no to. `data` and `code` are part of some refusals. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly extra: { data?: unknown; code?: number } = {},
  ) {
    super(message);
  }
}

/** A request that the app should never send. */
export class Misuse extends Refusal {}
