import type { ErrorResponse } from '../models/SDKModels';

/** Whether the back end gave no answer or is out of order. A token refresh that ends so says nothing about the tokens. */
export const isUnanswered = ({ statusCode }: ErrorResponse) => statusCode === 0 || statusCode === 503;
