import type { ErrorResponse } from '../models/SDKModels';

type Failed = Pick<ErrorResponse, 'statusCode'>;

const CANCELLED = 499;
const NO_TIME = 429;

/**
 * The request may have been carried out, or still be: its response got lost or timed out. (499 is the timeout of the
 * identity check.) With 503, nothing was sent.
 */
export const isAnswerLost = (failure?: Failed) =>
  failure === undefined || [0, CANCELLED, 500, 502, 504].includes(failure.statusCode);

/**
 * No response, a rate limit or an outage. A token refresh that fails so says nothing about the tokens. 500 counts as a
 * refusal: a broken session gives it each time, and a new sign-in helps.
 */
export const isUnanswered = ({ statusCode }: Failed) => [0, NO_TIME, 502, 503, 504].includes(statusCode);

/** The failure isn't about the input: the same can be sent again. */
export const saysNothing = ({ statusCode }: Failed) =>
  [0, NO_TIME, CANCELLED].includes(statusCode) || statusCode >= 500;
