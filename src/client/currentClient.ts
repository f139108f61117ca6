import { SDKContext } from './SDKContext';

/** The client of this moment. It is replaced whenever sign-in or connectivity changes, so nobody keeps it. */
export const currentClient = () => SDKContext.getState().clientRef.current;
