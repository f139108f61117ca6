import { ErrorResponse, Failure, OwnStatus, type Result, Success } from '../models/SDKModels';
import { mayHaveWorked } from './failureKinds';
import { waitedForConnection } from './untilConnected';

/** `open`: the response got lost, and the change doesn't show, or not yet. */
export type Fate = 'done' | 'refused' | 'open';

export const IN_DOUBT = 'We don’t know yet if that went through';

/** What a form shows when the outcome of a request is unknown. */
export const doubtOf = (failure?: Pick<ErrorResponse, 'statusCode'>) =>
  new ErrorResponse(`${IN_DOUBT}. Please check before you try again.`, failure?.statusCode ?? OwnStatus.NO_REPLY);

/**
 * The outcome of a request that changes something. A lost response is no refusal, and a refusal may only mean that an
 * earlier try worked: so after each failure `holdsNow` reads whether the change holds. A failed read counts as false; if
 * there was no connection, it is retried when there is one.
 */
export async function fateOf(
  result: Result<unknown, ErrorResponse | undefined>,
  holdsNow: () => Promise<boolean>,
): Promise<Fate> {
  const holds = () => holdsNow().catch(() => false);
  if (result.isOk() || (await holds())) return 'done';
  if (!mayHaveWorked(result.getFailure())) return 'refused';
  return (await waitedForConnection()) && (await holds()) ? 'done' : 'open';
}

/** The same for callers who only show a success or what is wrong. */
export async function settled(result: Result<unknown>, holdsNow: () => Promise<boolean>): Promise<Result<true>> {
  const fate = await fateOf(result, holdsNow);
  if (result.isOk() || fate === 'done') return Success(true);
  return Failure(fate === 'open' ? doubtOf(result.getFailure()) : result.getFailure());
}
