import type { ErrorResponse, Result } from '../models/SDKModels';

/** What every operation of the client gives: it never rejects, a failure is a value. */
export type Outcome<Value, Failure = ErrorResponse> = Promise<Result<Value, Failure>>;
