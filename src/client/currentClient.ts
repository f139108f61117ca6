import { SDKContext } from './SDKContext';

/**
 * The client of this moment. It is replaced whenever sign-in or connectivity changes, so no page and no store keeps it.
 * Whatever takes several requests asks for it once, at its start: that client goes on for its own customer, also after a
 * token refresh, and is refused after a logout. A new one could belong to somebody who has signed in meanwhile.
 */
export const currentClient = () => SDKContext.getState().clientRef.current;
