import type { Outcome } from '../Outcome';

export type PortingOperations = {
  /** Succeeds when the number can be brought along from another provider. */
  verifyPhoneNumber(portNumber: string): Outcome<true>;
};
