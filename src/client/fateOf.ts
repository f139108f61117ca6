import { type ErrorResponse, type Result, Success } from '../models/SDKModels';
import { untilConnected } from './untilConnected';

/** `open`: no answer came, and what was asked for doesn't hold, or not yet. */
export type Fate = 'done' | 'refused' | 'open';

const NO_ANSWER = [0, 500, 502, 504];

/** Whether a failure leaves open if the request was carried out. */
export const isAnswerLost = (failure?: Pick<ErrorResponse, 'statusCode'>) =>
  failure === undefined || NO_ANSWER.includes(failure.statusCode);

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

/** The same for callers who only want a success or the failure to show. */
export async function settled(result: Result<unknown>, holdsNow: () => Promise<boolean>): Promise<Result<true>> {
  if (result.isOk() || (await fateOf(result, holdsNow)) === 'done') return Success(true);
  return result;
}
