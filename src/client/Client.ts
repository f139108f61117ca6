import type { AxiosInstance } from 'axios';
import type { AccountOperations } from './adapters/account';
import type { ActivateOperations } from './adapters/activate';
import type { AddressLookupOperations } from './adapters/addressLookup';
import type { AuthCredentials, AuthOperations } from './adapters/auth';
import type { CampaignsOperations } from './adapters/campaigns';
import type { ContentOperations } from './adapters/content';
import type { FreshchatOperations } from './adapters/freshchat';
import type { GreenIdOperations } from './adapters/greenid';
import type { IdLookupOperations } from './adapters/idLookup';
import type { NotificationOperations } from './adapters/notification';
import type { OnboardingOperations } from './adapters/onboarding';
import type { PaymentOperations } from './adapters/payment';
import type { PortingOperations } from './adapters/porting';
import type { ProductsOperations } from './adapters/products';
import type { ServiceOperations } from './adapters/service';
import type { SimOperations } from './adapters/sim';
import type { VersionOperations } from './adapters/version';

export type ClientConfig = {
  /** Whether the phone had a connection when the client was built; a client built offline stays offline. */
  isConnected: boolean;
  baseURL: string;
  /** "-" and nothing both send an empty header. */
  xServerSelect?: string;
  requestTimeout: number;
  contentfulAccessToken: string;
  contentfulSpace: string;
  psmaBaseURL: string;
  psmaAPIKey: string;
  awsBaseURL: string;
  awsUser: string;
  halmAuthToken?: string | null;
  halmRefreshToken?: string | null;
  updateAuthCredentialsCb?: (credentials: AuthCredentials) => unknown;
  otpRedirectCb?: () => void;
  forceLogoutCb?: () => unknown;
};

/** The operations of the identity check under the names that the app calls them by. */
type IdentityOperations = {
  getGreenIdStatus: GreenIdOperations['getStatus'];
  registerGreenId: GreenIdOperations['register'];
  getGreenIdSources: GreenIdOperations['getSources'];
  getGreenIdFields: GreenIdOperations['getFields'];
  saveGreenIdFields: GreenIdOperations['saveFields'];
};

export type Operations = AuthOperations &
  AccountOperations &
  ActivateOperations &
  OnboardingOperations &
  CampaignsOperations &
  FreshchatOperations &
  NotificationOperations &
  PaymentOperations &
  PortingOperations &
  ProductsOperations &
  ServiceOperations &
  IdentityOperations &
  VersionOperations &
  SimOperations &
  ContentOperations &
  AddressLookupOperations &
  IdLookupOperations;

/** The app's one road to its remote services. Nobody keeps one: each call takes the current one from `clientRef`. */
export type Client = Operations & { config: ClientConfig; halmHttpClient: AxiosInstance };
