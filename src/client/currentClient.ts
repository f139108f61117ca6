import { SDKContext } from './SDKContext';

/**
 * The current client. It is replaced whenever sign-in or connectivity changes, so no page and no store keeps it. An
 * operation of several requests takes it once, at its start: that client stays with its customer, also after a token
 * refresh, and is refused after a logout. A newer one could belong to another customer.
 */
export const currentClient = () => SDKContext.getState().clientRef.current;
