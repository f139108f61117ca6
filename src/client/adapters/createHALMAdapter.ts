/*
 * Assembles the back-end adapters into one object and prepares the shared HTTP client for them.
 * Before the families are built, `recoverFromRefusals` is attached to that client together with
 * auth operations for renewing tokens and the caller's sign-in handling. The families then share
 * this client, except the version check, which has a client for its own host. Time limit and
 * headers for the extra clients are copied from the shared one's defaults when this runs.
 */
import { AppConfig, isTestBuild } from '../../base/AppConfig';
import { createHttpClient, type HttpClient } from '../http';
import { recoverFromRefusals, type SignInHandling } from '../recoverFromRefusals';
import { createHALMAccountAdapter } from './account';
import { createHALMActivateAdapter } from './activate';
import { createHALMAuthAdapter } from './auth';
import { createHALMCampaignsAdapter } from './campaigns';
import { createHALMFreshchatAdapter } from './freshchat';
import { createHALMGreenIdAdapter } from './greenid';
import { createHALMNotificationAdapter } from './notification';
import { createHALMOnboardingAdapter } from './onboarding';
import { createHALMPaymentAdapter } from './payment';
import { createHALMPortingAdapter } from './porting';
import { createHALMProductsAdapter } from './products';
import { createHALMServiceAdapter } from './service';
import { createHALMSimAdapter } from './sim';
import { createHALMVersionAdapter } from './version';

const MOCK_BACK_END = 'http://localhost:3000/api/v3';
/**
 * Needs both a test build and the debug switch; the switch alone has no effect in other builds.
 */
const usesMock = isTestBuild && AppConfig.debug.useMockHALMAPI;

/** All operations of the back end, by family, over one HTTP client. */
export function createHALMAdapter({ httpClient, ...handling }: { httpClient: HttpClient } & SignInHandling) {
  const { timeout, headers } = httpClient.defaults;
  // With the mock on, the token refresh alone moves to the local server. The families below keep
  // using `httpClient`, which also does the refresh when the mock is off.
  const refreshClient = usesMock ? createHttpClient({ baseURL: MOCK_BACK_END, timeout, headers }) : httpClient;
  recoverFromRefusals(httpClient, createHALMAuthAdapter(refreshClient), handling);

  // The version check goes to another host, which must not receive the back end's `Authorization`
  // header. The rest is copied into a new object, so the shared client keeps its own headers
  // intact.
  const { Authorization: _own, ...publicHeaders } = headers;
  return {
    account: createHALMAccountAdapter(httpClient),
    activate: createHALMActivateAdapter(httpClient),
    auth: createHALMAuthAdapter(httpClient),
    campaigns: createHALMCampaignsAdapter(httpClient),
    freshchat: createHALMFreshchatAdapter(httpClient),
    notification: createHALMNotificationAdapter(httpClient),
    onboarding: createHALMOnboardingAdapter(httpClient),
    payment: createHALMPaymentAdapter(httpClient),
    porting: createHALMPortingAdapter(httpClient),
    products: createHALMProductsAdapter(httpClient),
    service: createHALMServiceAdapter(httpClient),
    greenid: createHALMGreenIdAdapter(httpClient),
    version: createHALMVersionAdapter(
      createHttpClient({ baseURL: AppConfig.VERSION_HOST, timeout, headers: publicHeaders }),
    ),
    sim: createHALMSimAdapter(httpClient),
  };
}
