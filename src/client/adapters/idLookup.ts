import type { Outcome } from '../Outcome';

export type IdLookupOperations = {
  /** The marketing id of whoever has this e-mail address. */
  awsIdLookUp(email: string): Outcome<string | undefined, unknown>;
};
