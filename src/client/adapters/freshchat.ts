import { attemptReported, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export const createHALMFreshchatAdapter = (http: HttpClient) => ({
  /** The signed token by which the chat service knows the customer. */
  getFreshchatToken: (uuid: string): Outcome<{ token: string }> =>
    attemptReported(() => http.get('/freshchat/jwt', { params: { uuid } }).then(payload)),
});
