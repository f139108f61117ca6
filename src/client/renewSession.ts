import type { AuthCredentials, AuthOperations } from './adapters/auth';
import { isUnanswered } from './failureKinds';

/**
 * Trades a refresh token for new tokens. "over": only a new sign-in helps. "unknown": nobody could tell, the tokens may
 * still be good. During an outage everything is refused, so any refusal other than 401 ends the session only while the
 * back end answers somebody who isn't signed in.
 */
export async function renewSession(
  { refreshToken, validateName }: Pick<AuthOperations, 'refreshToken' | 'validateName'>,
  spent: string,
): Promise<AuthCredentials | 'over' | 'unknown'> {
  const result = await refreshToken(spent);
  if (result.isOk()) return result.getSuccess();
  const failure = result.getFailure();
  if (failure.statusCode === 401) return 'over';
  if (isUnanswered(failure)) return 'unknown';
  const question = await validateName({ firstName: 'Ada' });
  return question.isOk() || question.getFailure().statusCode === 401 ? 'over' : 'unknown';
}
