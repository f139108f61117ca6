export type Environment =
  | 'INTEGRATION'
  | 'STAGING_MODEL'
  | 'STAGING_PRODUCTION'
  | 'MODEL'
  | 'MODEL_PRODUCTION'
  | 'PRODUCTION';

/** Content entries and assets, by role. */
type ContentIds = Record<
  | 'impactPageId'
  | 'FAQPageId'
  | 'referAFriendPageId'
  | 'impactCoverAssetId'
  | 'walletCoverAssetId'
  | 'welcomeCoverAssetId'
  | 'previousProviderPageId'
  | 'promoUnlimited'
  | 'promo50gb'
  | 'promo20gb'
  | 'promoGlobal'
  | 'promoRetail20gb'
  | 'promoRetail50gb'
  | 'promoRetailUnlimited'
  | 'donateDataContentId'
  | 'plantingProgramId'
  | 'plantingLocationsId',
  string
> & { simInfoPage: Record<'PHYSICAL' | 'ESIM', string> };

/** An address that begins with "/" lies under the page's own: on a phone that is the bundler's, and a release has none. */
const address = (value = '') => (value.startsWith('/') ? `${globalThis.location?.origin ?? ''}${value}` : value);
const list = (value = '-') => value.split(',');

const website = address(process.env.EXPO_PUBLIC_TARVEL_WEBSITE);
const helpWebsite = address(process.env.EXPO_PUBLIC_HELP_WEBSITE);

/**
 * What is fixed when the app is built. The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name
 * has to be written out.
 */
export const AppConfig = {
  /** A build that doesn't say what it is must not show the options of test builds. */
  ENVIRONMENT: (process.env.EXPO_PUBLIC_ENVIRONMENT || 'PRODUCTION') as Environment,
  BASE_URL_INTEGRATION: address(process.env.EXPO_PUBLIC_BASE_URL_INTEGRATION),
  BASE_URL_STAGING_MODEL: address(process.env.EXPO_PUBLIC_BASE_URL_STAGING_MODEL),
  BASE_URL_STAGING_PRODUCTION: address(process.env.EXPO_PUBLIC_BASE_URL_STAGING_PRODUCTION),
  BASE_URL_MODEL: address(process.env.EXPO_PUBLIC_BASE_URL_MODEL),
  BASE_URL_MODEL_PRODUCTION: address(process.env.EXPO_PUBLIC_BASE_URL_MODEL_PRODUCTION),
  BASE_URL_PRODUCTION: address(process.env.EXPO_PUBLIC_BASE_URL_PRODUCTION),
  HELPER_API_URL_INTEGRATION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_INTEGRATION),
  HELPER_API_URL_STAGING_MODEL: address(process.env.EXPO_PUBLIC_HELPER_API_URL_STAGING_MODEL),
  HELPER_API_URL_STAGING_PRODUCTION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_STAGING_PRODUCTION),
  HELPER_API_URL_MODEL: address(process.env.EXPO_PUBLIC_HELPER_API_URL_MODEL),
  HELPER_API_URL_MODEL_PRODUCTION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_MODEL_PRODUCTION),
  HELPER_API_URL_PRODUCTION: address(process.env.EXPO_PUBLIC_HELPER_API_URL_PRODUCTION),
  /** Milliseconds, as texts. */
  REQUEST_TIMEOUT: '10000',
  PAYMENT_REQUEST_TIMEOUT: '20000',
  /** Empty: the service's own host. */
  CONTENTFUL_HOST: address(process.env.EXPO_PUBLIC_CONTENTFUL_HOST),
  CONTENTFUL_TOKEN: process.env.EXPO_PUBLIC_CONTENTFUL_TOKEN ?? '',
  CONTENTFUL_SPACE: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE ?? '',
  /** Put before the addresses of files, which come without one. */
  CONTENT_FILE_SCHEME: process.env.EXPO_PUBLIC_CONTENT_SCHEME ?? 'https:',
  PSMA_BASE_URL: address(process.env.EXPO_PUBLIC_PSMA_BASE_URL),
  PSMA_API_KEY: process.env.EXPO_PUBLIC_PSMA_API_KEY ?? '',
  AWS_BASE_URL: address(process.env.EXPO_PUBLIC_AWS_BASE_URL),
  AWS_AUTH_USER: process.env.EXPO_PUBLIC_AWS_AUTH_USER ?? '',
  FRESHCHAT_APP_ID: process.env.EXPO_PUBLIC_FRESHCHAT_APP_ID ?? '',
  FRESHCHAT_APP_KEY: process.env.EXPO_PUBLIC_FRESHCHAT_APP_KEY ?? '',
  FRESHCHAT_DOMAIN: process.env.EXPO_PUBLIC_FRESHCHAT_DOMAIN ?? '',
  SENTRY_DNS: process.env.EXPO_PUBLIC_SENTRY_DNS ?? '',
  AMPLITUDE_API_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_API_KEY ?? '',
  KOUNT_ENVIRONMENT: process.env.EXPO_PUBLIC_KOUNT_ENVIRONMENT ?? 'production',
  KOUNT_MERCHANT_ID: process.env.EXPO_PUBLIC_KOUNT_MERCHANT_ID ?? '',
  VERSION_HOST: address(process.env.EXPO_PUBLIC_VERSION_HOST || process.env.EXPO_PUBLIC_BASE_URL_PRODUCTION),
  constants: {
    nameInputMaxLength: 30,
    accountIDInputMaxLength: 40,
    preferredNameInputMaxLength: 30,
    cardholderNameInputMaxLength: 80,
    unitNumberInputMaxLength: 12,
    streetNumberInputMaxLength: 12,
    businessNameInputMaxLength: 60,
    streetNameInputMaxLength: 25,
    localityNameInputMaxLength: 40,
    pinCodeLength: 4,
    psmaMaxResults: 10,
    tarvelWebsite: website,
    helpWebsite,
    helpWebsiteNewTicket: `${helpWebsite}/support/tickets/new`,
    termsOfUseWebsite: `${website}/terms-policies/app-terms-of-use`,
    eSIMCompatiblePhonesWebsite: `${website}/plan/esim#List-of-eSIM-compatible-phones`,
    braintreeWebsite: `${process.env.EXPO_PUBLIC_PAYMENT_GATEWAY_WEBSITE ?? ''}/au`,
    /** The app's page in Apple's store. */
    appStoreWebsite: process.env.EXPO_PUBLIC_APP_STORE_WEBSITE ?? '',
    /** Seconds in the background after which the app asks for the login again. */
    lockTimeoutDuration: 86400,
    totalTrees: '1m+',
  },
  contentful: JSON.parse(process.env.EXPO_PUBLIC_CONTENT_IDS || '{}') as ContentIds,
  defaultWelcomeCarouselSlides: [
    {
      sortOrder: 1,
      headline: 'Just $40 per month',
      iconRef: 'doc',
      text: 'For the tarvel subscription, with no lock-in contract, so you’re free to change your mind, which is nice isn’t it.',
    },
    {
      sortOrder: 2,
      headline: 'We plant a tree',
      iconRef: 'tree',
      text: "For every month you're with us, so you accumulate more do-goodness the longer you stay.",
    },
    {
      sortOrder: 3,
      headline: 'Enjoy Endless',
      iconRef: 'rocket',
      text: 'Endless data at speeds of up to 5mbps, Endless standard calls and text all to enjoy in Australia.',
    },
    {
      sortOrder: 4,
      headline: 'Be part of a bigger plan',
      iconRef: 'tarvel',
      text: 'Grab a credit card, order your SIM and do more good.',
    },
  ],
  /** For developers. Builds for customers hold the same values, so what only tests may do asks `isTestBuild`, too. */
  debug: {
    /** Sends the token refresh to a server on the developer's own machine. */
    useMockHALMAPI: false,
    /** Lets test builds report the steps of forms, too. */
    enableIntegrationModulesLogs: false,
    enableNativePaymentMethod: false,
    productionSMDPAddress: process.env.EXPO_PUBLIC_SMDP_ADDRESS_PRODUCTION ?? '',
    stagingSMDPAddress: process.env.EXPO_PUBLIC_SMDP_ADDRESS_STAGING ?? '',
    debugESIM: null as { activationCode: string; confirmationCode: string } | null,
    environmentOptions: [
      'INTEGRATION',
      'STAGING_MODEL',
      'STAGING_PRODUCTION',
      'MODEL',
      'MODEL_PRODUCTION',
      'PRODUCTION',
    ] as Environment[],
    networkHeadersOptions: {
      INTEGRATION: list(process.env.EXPO_PUBLIC_SERVER_SELECT_INTEGRATION),
      STAGING_MODEL: list(process.env.EXPO_PUBLIC_SERVER_SELECT_STAGING_MODEL),
      STAGING_PRODUCTION: list(process.env.EXPO_PUBLIC_SERVER_SELECT_STAGING_PRODUCTION),
      MODEL: list(process.env.EXPO_PUBLIC_SERVER_SELECT_MODEL),
      MODEL_PRODUCTION: list(process.env.EXPO_PUBLIC_SERVER_SELECT_MODEL_PRODUCTION),
      PRODUCTION: ['-'],
    },
  },
};

export const isTestBuild = AppConfig.ENVIRONMENT !== 'PRODUCTION';
