import type { ErrorResponse } from '../models/SDKModels';

const NO_ANSWER = [0, 429, 502, 503, 504];

/**
 * Whether the back end gave no answer, has no time or is out of order. A token refresh that ends so says nothing about
 * the tokens. 500 is a refusal all the same: it stays when the customer's session is broken, and a new sign-in helps.
 */
export const isUnanswered = ({ statusCode }: ErrorResponse) => NO_ANSWER.includes(statusCode);
