import { attemptReported, done } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export type NotificationOperations = {
  registerPush(token: string): Outcome<true>;
  deregisterPush(): Outcome<true>;
};

export const createHALMNotificationAdapter = (http: HttpClient): NotificationOperations => ({
  registerPush: (token) => attemptReported(() => http.post('/notification/push', { token }).then(done)),
  deregisterPush: () => attemptReported(() => http.delete('/notification/push').then(done)),
});
