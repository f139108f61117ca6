/** An address that begins with "/" lies under the page's own: on a phone that is the bundler's, and a release has none. */
const address = (value = '') => (value.startsWith('/') ? `${globalThis.location?.origin ?? ''}${value}` : value);
const list = (value = '-') => value.split(',');

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name has to be written out.
export const settings = {
  /** A build that doesn't say what it is must not show the options of test builds. */
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT || 'PRODUCTION',
  baseURL: {
    INTEGRATION: address(process.env.EXPO_PUBLIC_BASE_URL_INTEGRATION),
    STAGING_MODEL: address(process.env.EXPO_PUBLIC_BASE_URL_STAGING_MODEL),
    STAGING_PRODUCTION: address(process.env.EXPO_PUBLIC_BASE_URL_STAGING_PRODUCTION),
    MODEL: address(process.env.EXPO_PUBLIC_BASE_URL_MODEL),
    MODEL_PRODUCTION: address(process.env.EXPO_PUBLIC_BASE_URL_MODEL_PRODUCTION),
    PRODUCTION: address(process.env.EXPO_PUBLIC_BASE_URL_PRODUCTION),
  },
  helperURL: {
    INTEGRATION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_INTEGRATION),
    STAGING_MODEL: address(process.env.EXPO_PUBLIC_HELPER_API_URL_STAGING_MODEL),
    STAGING_PRODUCTION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_STAGING_PRODUCTION),
    MODEL: address(process.env.EXPO_PUBLIC_HELPER_API_URL_MODEL),
    MODEL_PRODUCTION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_MODEL_PRODUCTION),
    PRODUCTION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_PRODUCTION),
  },
  versionHost: address(process.env.EXPO_PUBLIC_VERSION_HOST || process.env.EXPO_PUBLIC_BASE_URL_PRODUCTION),
  serverSelect: {
    INTEGRATION: list(process.env.EXPO_PUBLIC_SERVER_SELECT_INTEGRATION),
    STAGING_MODEL: list(process.env.EXPO_PUBLIC_SERVER_SELECT_STAGING_MODEL),
    STAGING_PRODUCTION: list(process.env.EXPO_PUBLIC_SERVER_SELECT_STAGING_PRODUCTION),
    MODEL: list(process.env.EXPO_PUBLIC_SERVER_SELECT_MODEL),
    MODEL_PRODUCTION: list(process.env.EXPO_PUBLIC_SERVER_SELECT_MODEL_PRODUCTION),
    PRODUCTION: ['-'],
  },
  content: {
    /** Empty: the service's own host. */
    host: address(process.env.EXPO_PUBLIC_CONTENTFUL_HOST),
    space: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE ?? '',
    token: process.env.EXPO_PUBLIC_CONTENTFUL_TOKEN ?? '',
    /** Put before the addresses of files, which come without one. */
    scheme: process.env.EXPO_PUBLIC_CONTENT_SCHEME ?? 'https:',
    ids: JSON.parse(process.env.EXPO_PUBLIC_CONTENT_IDS || '{}'),
  },
  addressLookup: {
    baseURL: address(process.env.EXPO_PUBLIC_PSMA_BASE_URL),
    key: process.env.EXPO_PUBLIC_PSMA_API_KEY ?? '',
  },
  idLookup: {
    baseURL: address(process.env.EXPO_PUBLIC_AWS_BASE_URL),
    user: process.env.EXPO_PUBLIC_AWS_AUTH_USER ?? '',
  },
  chat: {
    appId: process.env.EXPO_PUBLIC_FRESHCHAT_APP_ID ?? '',
    appKey: process.env.EXPO_PUBLIC_FRESHCHAT_APP_KEY ?? '',
    domain: process.env.EXPO_PUBLIC_FRESHCHAT_DOMAIN ?? '',
  },
  errorReporterAddress: process.env.EXPO_PUBLIC_SENTRY_DNS ?? '',
  productAnalyticsKey: process.env.EXPO_PUBLIC_AMPLITUDE_API_KEY ?? '',
  fraudScreening: {
    environment: process.env.EXPO_PUBLIC_KOUNT_ENVIRONMENT ?? 'production',
    merchantId: process.env.EXPO_PUBLIC_KOUNT_MERCHANT_ID ?? '',
  },
  websites: {
    product: address(process.env.EXPO_PUBLIC_TARVEL_WEBSITE),
    help: process.env.EXPO_PUBLIC_HELP_WEBSITE ?? '',
    paymentGateway: process.env.EXPO_PUBLIC_PAYMENT_GATEWAY_WEBSITE ?? '',
    /** The app's page in Apple's store. */
    appStore: process.env.EXPO_PUBLIC_APP_STORE_WEBSITE ?? '',
  },
  smdpAddress: {
    production: process.env.EXPO_PUBLIC_SMDP_ADDRESS_PRODUCTION ?? '',
    staging: process.env.EXPO_PUBLIC_SMDP_ADDRESS_STAGING ?? '',
  },
};
