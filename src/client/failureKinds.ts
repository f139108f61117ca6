import { type ErrorResponse, OwnStatus } from '../models/SDKModels';

type Failed = Pick<ErrorResponse, 'statusCode'>;

const { ABANDONED, NOT_SENT, NO_REPLY } = OwnStatus;
const RATE_LIMITED = 429;

/** The request may have been carried out, or still be: its response got lost or timed out. */
export const mayHaveWorked = (failure?: Failed) =>
  failure === undefined || [NO_REPLY, ABANDONED, 500, 502, 504].includes(failure.statusCode);

/**
 * No response, a rate limit or an outage. A token refresh that fails so says nothing about the tokens. 500 counts as a
 * refusal: a broken session gives it each time, and a new sign-in helps.
 */
export const isOutage = ({ statusCode }: Failed) => [NO_REPLY, RATE_LIMITED, 502, NOT_SENT, 504].includes(statusCode);

/** The failure isn't about the input: the same can be sent again. */
export const isNotAboutInput = ({ statusCode }: Failed) =>
  [NO_REPLY, RATE_LIMITED, ABANDONED].includes(statusCode) || statusCode >= 500;
