import { AppConfig } from '../base/AppConfig';
import { ErrorResponse, Failure } from '../models/SDKModels';
import { createPSMAAdapter } from './adapters/addressLookup';
import type { AuthCredentials } from './adapters/auth';
import { createContentfulAdapter } from './adapters/content';
import { createHALMAdapter } from './adapters/createHALMAdapter';
import { createAWSAdapter } from './adapters/idLookup';
import { createContentClient } from './createContentClient';
import { createHttpClient } from './http';

export type ClientConfig = {
  /** Whether the phone had a connection when the client was built; a client built offline stays offline. */
  isConnected: boolean;
  baseURL: string;
  /** "-" and nothing both send an empty header. */
  xServerSelect?: string;
  requestTimeout: number;
  /** Empty: the content service's own host. */
  contentfulHost: string;
  contentfulAccessToken: string;
  contentfulSpace: string;
  psmaBaseURL: string;
  psmaAPIKey: string;
  awsBaseURL: string;
  awsUser: string;
  halmAuthToken?: string | null;
  halmRefreshToken?: string | null;
  /** Whether the customer is still signed in with this pair. */
  isSignedInWith?: (credentials: AuthCredentials) => boolean;
  updateAuthCredentialsCb?: (credentials: AuthCredentials) => unknown;
  otpRedirectCb?: () => void;
  forceLogoutCb?: () => unknown;
};

/** The app's one road to its remote services. `currentClient()` gives the one to use. */
export type Client = ReturnType<typeof createClient>;

const { ENVIRONMENT } = AppConfig;

export const defaultTarvelClientConfig: ClientConfig = {
  isConnected: true,
  baseURL: AppConfig[`BASE_URL_${ENVIRONMENT}`],
  xServerSelect: '',
  requestTimeout: Number(AppConfig.REQUEST_TIMEOUT),
  contentfulHost: AppConfig.CONTENTFUL_HOST,
  contentfulAccessToken: AppConfig.CONTENTFUL_TOKEN,
  contentfulSpace: AppConfig.CONTENTFUL_SPACE,
  psmaBaseURL: AppConfig.PSMA_BASE_URL,
  psmaAPIKey: AppConfig.PSMA_API_KEY,
  awsBaseURL: AppConfig.AWS_BASE_URL,
  awsUser: AppConfig.AWS_AUTH_USER,
};

const offline = async () => Failure(ErrorResponse.NetworkError());

/** Builds a client. To change one, build the next from its `config`. */
export function createClient(config: ClientConfig = defaultTarvelClientConfig) {
  const { halmAuthToken: token, halmRefreshToken: refreshToken, xServerSelect, requestTimeout: timeout } = config;
  const halmHttpClient = createHttpClient({
    baseURL: config.baseURL,
    timeout,
    headers: {
      'X-Server-Select': !xServerSelect || xServerSelect === '-' ? '' : xServerSelect,
      ...(token && { Authorization: `Bearer ${token}` }),
    },
  });
  const { greenid, ...halm } = createHALMAdapter({
    httpClient: halmHttpClient,
    halmAuthCredentials: token && refreshToken ? { token, refreshToken } : undefined,
    isSignedInWith: config.isSignedInWith,
    updateAuthCredentialsCb: config.updateAuthCredentialsCb,
    otpRedirectCb: config.otpRedirectCb,
    forceLogoutCb: config.forceLogoutCb ?? (() => {}),
  });
  // The look-up wants its key in both, and bare.
  const addressHeaders = { 'API-KEY': config.psmaAPIKey, Authorization: config.psmaAPIKey };
  const client = {
    ...halm.auth,
    ...halm.account,
    ...halm.activate,
    ...halm.onboarding,
    ...halm.campaigns,
    ...halm.freshchat,
    ...halm.notification,
    ...halm.payment,
    ...halm.porting,
    ...halm.products,
    ...halm.service,
    getGreenIdStatus: greenid.getStatus,
    registerGreenId: greenid.register,
    getGreenIdSources: greenid.getSources,
    getGreenIdFields: greenid.getFields,
    saveGreenIdFields: greenid.saveFields,
    ...halm.version,
    ...halm.sim,
    ...createContentfulAdapter(createContentClient(config)),
    ...createPSMAAdapter(createHttpClient({ baseURL: config.psmaBaseURL, timeout, headers: addressHeaders })),
    ...createAWSAdapter(createHttpClient({ baseURL: config.awsBaseURL, timeout }), config.awsUser),
    halmHttpClient,
    config,
  };
  if (config.isConnected) return client;
  const refusals = Object.keys(client).map((name) => [name, offline]);
  return { ...Object.fromEntries(refusals), config } as typeof client;
}
