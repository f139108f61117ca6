import { createHttpClient } from './http';
import { SDKContext } from './SDKContext';

/** The test-support service of the chosen environment, which plays the customer's part and the network's in test builds. */
export const getHelperAPIClient = (token?: string) =>
  createHttpClient({
    baseURL: SDKContext.getState().helperAPIURL ?? undefined,
    timeout: 10000,
    headers: token ? { Authorization: `Bearer ${token}` } : undefined,
  });
