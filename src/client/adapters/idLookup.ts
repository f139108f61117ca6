/*
 * Looks up the marketing id for an e-mail address with one authenticated request. A reply without
 * `aws_id` succeeds with undefined, and a failure passes on the raw error.
 */
import { attemptReported } from '../attempt';
import type { HttpClient } from '../http';
import { localStorageService } from '../localStorageService';
import type { Outcome } from '../Outcome';

export const createAWSAdapter = (http: HttpClient, user: string) => ({
  /** The marketing id that belongs to an e-mail address. */
  awsIdLookUp: (email: string): Outcome<string | undefined, unknown> =>
    attemptReported(
      async () => {
        // An environment other than "PRODUCTION", including an unset one, uses the test table.
        const isProduction = (await localStorageService.getEnvironment()) === 'PRODUCTION';
        // Basic authentication joins user and password with a colon. The password is empty here,
        // so the user "app" is encoded as "app:".
        const reply = await http.get(`/${isProduction ? 'email-id' : 'email-id-test'}/{email}`, {
          segments: { email },
          headers: { Authorization: `Basic ${btoa(`${user}:`)}` },
        });
        return reply.data.aws_id;
      },
      (error) => error,
    ),
});
