import type { DateTime } from 'luxon';
import { makeStore } from '../base/makeStore';
import { NavigationService } from '../base/NavigationService';
import { OTPAuthenticator } from '../models/SDKModels';
import type { AuthCredentials } from './adapters/auth';
import { type Client, type ClientConfig, createClient, defaultTarvelClientConfig } from './Client';
import { localStorageService } from './localStorageService';
import { RootContext } from './RootContext';
import { ConfigKeyDefs, RemoteConfigService } from './remoteConfig';

const signedOut = { otpExpiry: null, isAuthed: false };
const otpAuthenticator = OTPAuthenticator.Construct(signedOut, RemoteConfigService.getConfig(ConfigKeyDefs.OTP_ROUTES));

/** Asks for a security code, once the customer has a service that needs one. */
export function otpRedirectCb() {
  const service = NavigationService.getRef('serviceRef')?.current;
  if (!NavigationService.hasNavigator() || (service && !service.isActivationCompleted)) return;
  otpAuthenticator.set({ isAuthed: false });
  // Opening the page again would replace its `onSuccess`.
  if (NavigationService.getActiveRoute()?.routeName === 'OTPCodeInputModalPage') return;
  const onSuccess = (otpExpiry: DateTime) => otpAuthenticator.set({ otpExpiry, isAuthed: true });
  NavigationService.navigate('OTPCodeInputModalPage', { onSuccess } as object);
}

const clientRef: { current: Client } = {
  current: createClient({
    ...defaultTarvelClientConfig,
    isConnected: RootContext.getState().isConnected,
    isSignedInWith: ({ refreshToken }) => halmAuthCredentialsRef.current?.refreshToken === refreshToken,
    otpRedirectCb,
  }),
};
const halmAuthCredentialsRef: { current: AuthCredentials | null } = { current: null };

const rebuildClient = (changes: Partial<ClientConfig>) => {
  clientRef.current = createClient({ ...clientRef.current.config, ...changes });
};

RootContext.subscribe(() => {
  const { isConnected } = RootContext.getState();
  if (isConnected !== clientRef.current.config.isConnected) rebuildClient({ isConnected });
});

function authenticateHALMAdapter(credentials: AuthCredentials) {
  const { token, refreshToken } = credentials;
  halmAuthCredentialsRef.current = credentials;
  rebuildClient({ halmAuthToken: token, halmRefreshToken: refreshToken, updateAuthCredentialsCb });
}

function updateAuthCredentialsCb(credentials: AuthCredentials) {
  authenticateHALMAdapter(credentials);
  return localStorageService.setHALMAuthCredentials(credentials);
}

const store = makeStore({
  name: 'SDKContext',
  property: 'sdkContext',
  initial: {
    /** The current client; `currentClient()` says who may hold it for how long. */
    clientRef,
    /** The gate before the pages that ask for a security code; one for the whole run. */
    otpAuthenticatorRef: { current: otpAuthenticator },
    /** The token pair that the client is signed in with; null while signed out. */
    halmAuthCredentialsRef,
    /** Address of the test-support API of the chosen environment. */
    helperAPIURL: null as string | null,
  },
  operations: (set) => ({
    /** Signs the client in. Callers store the tokens. */
    authenticateHALMAdapter,
    clearHALMAdapterAuthentication() {
      halmAuthCredentialsRef.current = null;
      rebuildClient({ halmAuthToken: null, halmRefreshToken: null, updateAuthCredentialsCb });
    },
    /** Forgets the security code that was given. */
    resetState: () => otpAuthenticator.clear(),
    setHelperAPIURL: (helperAPIURL: string) => set({ helperAPIURL }),
  }),
});

/** The app's access to its remote services: the current client, signed in or out, and the security-code gate. */
export const SDKContext = store.context;
export const SDKContextProvider = store.Provider;
export const withSDKContextProvider = store.withProvider;
export const withSDKContextConsumer = store.withConsumer;
export const useSDKContext = store.useValue;
