/*
 * Registers a push token for the customer with the back end and removes the registration again,
 * which needs no token.
 */
import { attemptReported, done } from '../attempt';
import type { HttpClient } from '../http';

export const createHALMNotificationAdapter = (http: HttpClient) => ({
  registerPush: (token: string) => attemptReported(() => http.post('/notification/push', { token }).then(done)),
  deregisterPush: () => attemptReported(() => http.delete('/notification/push').then(done)),
});
