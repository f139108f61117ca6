import { ErrorResponse, Failure, type Result, Success } from '../models/SDKModels';
import { isAnswerLost } from './failureKinds';
import { untilConnected } from './untilConnected';

/** `open`: no answer came, and what was asked for doesn't hold, or not yet. */
export type Fate = 'done' | 'refused' | 'open';

export const IN_DOUBT = 'We don’t know yet if that went through';

/** What a form says of a request whose fate is open, in place of the failure that is none. */
export const doubtOf = (failure?: Pick<ErrorResponse, 'statusCode'>) =>
  new ErrorResponse(`${IN_DOUBT}. Please check before you try again.`, failure?.statusCode ?? 0);

/**
 * What became of a request that changes something. A lost answer is no refusal, and a refusal may only mean that an
 * earlier try worked: so after each failure `holdsNow` reads whether what was asked for holds. A read that fails is false;
 * one that failed for want of a connection is made again when there is one.
 */
export async function fateOf(
  result: Result<unknown, ErrorResponse | undefined>,
  holdsNow: () => Promise<boolean>,
): Promise<Fate> {
  const holds = () => holdsNow().catch(() => false);
  if (result.isOk() || (await holds())) return 'done';
  if (!isAnswerLost(result.getFailure())) return 'refused';
  return (await untilConnected()) && (await holds()) ? 'done' : 'open';
}

/** The same for callers who only show a success or what is wrong. */
export async function settled(result: Result<unknown>, holdsNow: () => Promise<boolean>): Promise<Result<true>> {
  const fate = await fateOf(result, holdsNow);
  if (result.isOk() || fate === 'done') return Success(true);
  return Failure(fate === 'open' ? doubtOf(result.getFailure()) : result.getFailure());
}
