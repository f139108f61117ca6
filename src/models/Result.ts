import type { ErrorResponse } from './ErrorResponse';

type Handlers<Value, Failure, Outcome> = {
  success(value: Value): Outcome;
  failure(failure: Failure): Outcome;
};

/** How an operation ended. Operations don't throw: a failure is a value like any other. */
export class Result<Value = unknown, Failed = ErrorResponse> {
  private constructor(
    readonly success: Value | undefined,
    readonly failure: Failed | undefined,
    readonly isError: boolean,
  ) {}

  /** Only `Success` and `Failure` make results. */
  static make<Value, Failed>(success: Value | undefined, failure: Failed | undefined, isError: boolean) {
    return new Result<Value, Failed>(success, failure, isError);
  }

  static When =
    <Value, Failed, Outcome>(handlers: Handlers<Value, Failed, Outcome>) =>
    (result: Result<Value, Failed>) =>
      result.when(handlers);

  when<Outcome>({ success, failure }: Handlers<Value, Failed, Outcome>): Outcome {
    return this.isError ? failure(this.failure as Failed) : success(this.success as Value);
  }

  isOk() {
    return !this.isError && this.failure === undefined;
  }

  getSuccess() {
    return this.success;
  }

  getFailure() {
    return this.failure;
  }
}

export const Success = <Value = void>(value?: Value): Result<Value, never> =>
  Result.make<Value, never>(value, undefined, false);

export const Failure = <Failed = ErrorResponse>(failure?: Failed): Result<never, Failed> =>
  Result.make<never, Failed>(undefined, failure, true);
