import type { AuthCredentials, AuthOperations } from './adapters/auth';
import { isOutage } from './failureKinds';

/**
 * Trades a refresh token for new tokens. "over": only a new sign-in helps. "unknown": the tokens may still be good. An
 * outage refuses everything, so a refusal other than 401 ends the session only if a request that needs no sign-in still
 * gets an answer.
 */
export async function renewSession(
  { refreshToken, validateName }: Pick<AuthOperations, 'refreshToken' | 'validateName'>,
  spent: string,
): Promise<AuthCredentials | 'over' | 'unknown'> {
  const result = await refreshToken(spent);
  if (result.isOk()) return result.getSuccess();
  const failure = result.getFailure();
  if (failure.statusCode === 401) return 'over';
  if (isOutage(failure)) return 'unknown';
  const question = await validateName({ firstName: 'Ada' });
  return question.isOk() || question.getFailure().statusCode === 401 ? 'over' : 'unknown';
}
