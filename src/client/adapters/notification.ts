import type { Outcome } from '../Outcome';

export type NotificationOperations = {
  registerPush(token: string): Outcome<true>;
  deregisterPush(): Outcome<true>;
};
