import type { ErrorResponse } from '../models/SDKModels';

type Failed = Pick<ErrorResponse, 'statusCode'>;

const CANCELLED = 499;
const NO_TIME = 429;

/**
 * The request may have been carried out, or still be: its answer got lost or came too late. (Only requests of the identity
 * check are cancelled, when they take too long.) An offline phone (503) has sent nothing.
 */
export const isAnswerLost = (failure?: Failed) =>
  failure === undefined || [0, CANCELLED, 500, 502, 504].includes(failure.statusCode);

/**
 * The back end gave no answer, has no time or is out of order. A token refresh that ends so says nothing about the
 * tokens. 500 is a refusal all the same: it stays when the customer's session is broken, and a new sign-in helps.
 */
export const isUnanswered = ({ statusCode }: Failed) => [0, NO_TIME, 502, 503, 504].includes(statusCode);

/** Nothing was said about what the customer has typed or asked for, which may be right: the same can be sent again. */
export const saysNothing = ({ statusCode }: Failed) =>
  [0, NO_TIME, CANCELLED].includes(statusCode) || statusCode >= 500;
