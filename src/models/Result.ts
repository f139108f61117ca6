import type { ErrorResponse } from './ErrorResponse';

type Handlers<Value, Failed, Outcome> = {
  success(value: Value): Outcome;
  failure(failure: Failed): Outcome;
};

class Succeeded<Value> {
  readonly isError = false;
  constructor(readonly success: Value) {}

  isOk(): this is Succeeded<Value> {
    return true;
  }
  getSuccess(): Value {
    return this.success;
  }
  getFailure(): undefined {}
  when<Outcome>(handlers: Handlers<Value, any, Outcome>): Outcome {
    return handlers.success(this.success);
  }
}

class Failed<Problem> {
  readonly isError = true;
  constructor(readonly failure: Problem) {}

  isOk(): this is never {
    return false;
  }
  getSuccess(): undefined {}
  getFailure(): Problem {
    return this.failure;
  }
  when<Outcome>(handlers: Handlers<any, Problem, Outcome>): Outcome {
    return handlers.failure(this.failure);
  }
}

/**
 * How an operation ended. Operations don't throw: a failure is a value like any other.
 * After `isOk()` it is clear which half is there: `getSuccess()` or `getFailure()`.
 */
export type Result<Value = unknown, Problem = ErrorResponse> = Succeeded<Value> | Failed<Problem>;

export const Result = {
  When:
    <Value, Problem, Outcome>(handlers: Handlers<Value, Problem, Outcome>) =>
    (result: Result<Value, Problem>): Outcome =>
      result.when(handlers),
};

export function Success(): Succeeded<void>;
export function Success<Value>(value: Value): Succeeded<Value>;
export function Success(value?: unknown) {
  return new Succeeded(value);
}

/** Without an error nothing is known but that it failed. */
export function Failure(): Failed<undefined>;
export function Failure<Problem>(problem: Problem): Failed<Problem>;
export function Failure(problem?: unknown) {
  return new Failed(problem);
}
