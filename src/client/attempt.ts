import { Actioner, keyDefs } from '../base/Actioner';
import { type ErrorResponse, ErrorResponseFactory, Failure, Success } from '../models/SDKModels';
import type { HttpReply } from '../native/http';
import type { Outcome } from './Outcome';

const defaults: (error: any) => any = ErrorResponseFactory.ErrorDefaults;

/** Runs one operation. Any error, such as an unreadable reply, becomes its failure. */
export async function attempt<Value, Problem = ErrorResponse>(
  work: () => Promise<Value>,
  failureOf: (error: any) => Problem = defaults,
): Outcome<Value, Problem> {
  try {
    return Success(await work());
  } catch (error) {
    return Failure(failureOf(error));
  }
}

/** The same for operations that also report their failures. */
export const attemptReported = <Value, Problem = ErrorResponse>(
  work: () => Promise<Value>,
  failureOf: (error: any) => Problem = defaults,
) =>
  attempt(work, (error) => {
    Actioner.trigger(keyDefs.ERROR, error);
    return failureOf(error);
  });

const NO_DATA = 'The reply holds no data';

/** What the back end's envelope {data, message, code} holds, or null, as after a 204. Throws if there is no envelope. */
export function optionalPayload({ status, data: envelope }: HttpReply) {
  if (status === 204) return null;
  if (!envelope || typeof envelope !== 'object') throw new Error(NO_DATA);
  return envelope.data ?? null;
}

/** The same for callers that can't go on without it. */
export function payload(reply: HttpReply) {
  const content = optionalPayload(reply);
  if (content === null) throw new Error(NO_DATA);
  return content;
}

/** The value of a command that succeeds without an answer. */
export const done = () => true as const;
