import type { ErrorResponse } from '../../models/SDKModels';

const NEEDS_CODE = [407, 412];

/** Whether a request was only refused for want of a security code. The client has asked for that already. */
export const needsCode = ({ statusCode }: ErrorResponse) => NEEDS_CODE.includes(statusCode);
