import type { Outcome } from '../Outcome';

export type FreshchatOperations = {
  /** The signed token by which the chat service knows the customer. */
  getFreshchatToken(uuid: string): Outcome<{ token: string }>;
};
