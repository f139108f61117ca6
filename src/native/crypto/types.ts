export type Crypto = {
  /** From the phone's source of randomness that is fit for secrets. */
  randomBytes(count: number): Uint8Array;
};
