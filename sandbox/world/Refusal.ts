/** What the back end says no to. `data` is part of some refusals. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly extra: { data?: unknown; code?: number } = {},
  ) {
    super(message);
  }
}
