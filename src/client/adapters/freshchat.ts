import { attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export type FreshchatOperations = {
  /** The signed token by which the chat service knows the customer. */
  getFreshchatToken(uuid: string): Outcome<{ token: string }>;
};

export const createHALMFreshchatAdapter = (http: HttpClient): FreshchatOperations => ({
  getFreshchatToken: (uuid) => attemptReported(() => http.get('/freshchat/jwt', { params: { uuid } }).then(payload)),
});
