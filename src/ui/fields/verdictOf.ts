import { isNotAboutInput } from '../../client/failureKinds';
import type { ErrorResponse } from '../../models/SDKModels';
import type { FieldVerdict } from './fieldRules';

export type FieldFailure = Pick<ErrorResponse, 'message' | 'statusCode'>;

/**
 * How a field shows what the back end says of its content. What was refused must be edited first; after a failure that
 * says nothing about it, such as a lost connection, the same can be sent again.
 */
export const verdictOf = (failure: FieldFailure | null) =>
  ({
    isValid: !failure || isNotAboutInput(failure),
    hasFailedValidation: failure !== null,
    forcedMessage: failure?.message,
  }) satisfies FieldVerdict;
