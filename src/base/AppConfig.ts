import { settings } from './settings';

export type Environment =
  | 'INTEGRATION'
  | 'STAGING_MODEL'
  | 'STAGING_PRODUCTION'
  | 'MODEL'
  | 'MODEL_PRODUCTION'
  | 'PRODUCTION';

const { baseURL, helperURL, websites } = settings;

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

/** What is fixed when the app is built. */
export const AppConfig = {
  ENVIRONMENT: settings.environment as Environment,
  BASE_URL_INTEGRATION: baseURL.INTEGRATION,
  BASE_URL_STAGING_MODEL: baseURL.STAGING_MODEL,
  BASE_URL_STAGING_PRODUCTION: baseURL.STAGING_PRODUCTION,
  BASE_URL_MODEL: baseURL.MODEL,
  BASE_URL_MODEL_PRODUCTION: baseURL.MODEL_PRODUCTION,
  BASE_URL_PRODUCTION: baseURL.PRODUCTION,
  HELPER_API_URL_INTEGRATION: helperURL.INTEGRATION,
  HELPER_API_URL_STAGING_MODEL: helperURL.STAGING_MODEL,
  HELPER_API_URL_STAGING_PRODUCTION: helperURL.STAGING_PRODUCTION,
  HELPER_API_URL_MODEL: helperURL.MODEL,
  HELPER_API_URL_MODEL_PRODUCTION: helperURL.MODEL_PRODUCTION,
  HELPER_API_URL_PRODUCTION: helperURL.PRODUCTION,
  /** Milliseconds, as texts. */
  REQUEST_TIMEOUT: '10000',
  PAYMENT_REQUEST_TIMEOUT: '20000',
  CONTENTFUL_HOST: settings.content.host,
  CONTENTFUL_TOKEN: settings.content.token,
  CONTENTFUL_SPACE: settings.content.space,
  CONTENT_FILE_SCHEME: settings.content.scheme,
  PSMA_BASE_URL: settings.addressLookup.baseURL,
  PSMA_API_KEY: settings.addressLookup.key,
  AWS_BASE_URL: settings.idLookup.baseURL,
  AWS_AUTH_USER: settings.idLookup.user,
  FRESHCHAT_APP_ID: settings.chat.appId,
  FRESHCHAT_APP_KEY: settings.chat.appKey,
  FRESHCHAT_DOMAIN: settings.chat.domain,
  SENTRY_DNS: settings.errorReporterAddress,
  AMPLITUDE_API_KEY: settings.productAnalyticsKey,
  KOUNT_ENVIRONMENT: settings.fraudScreening.environment,
  KOUNT_MERCHANT_ID: settings.fraudScreening.merchantId,
  VERSION_HOST: settings.versionHost,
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
    tarvelWebsite: websites.product,
    helpWebsite: websites.help,
    helpWebsiteNewTicket: `${websites.help}/support/tickets/new`,
    termsOfUseWebsite: `${websites.product}/terms-policies/app-terms-of-use`,
    eSIMCompatiblePhonesWebsite: `${websites.product}/plan/esim#List-of-eSIM-compatible-phones`,
    braintreeWebsite: `${websites.paymentGateway}/au`,
    appStoreWebsite: websites.appStore,
    /** Seconds in the background after which the app asks for the login again. */
    lockTimeoutDuration: 86400,
    totalTrees: '1m+',
  },
  contentful: settings.content.ids as ContentIds,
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
  /** Options of test builds. */
  debug: {
    /** Sends the token refresh to a server on the developer's own machine. */
    useMockHALMAPI: false,
    enableIntegrationModulesLogs: false,
    enableNativePaymentMethod: false,
    productionSMDPAddress: settings.smdpAddress.production,
    stagingSMDPAddress: settings.smdpAddress.staging,
    debugESIM: null as { activationCode: string; confirmationCode: string } | null,
    environmentOptions: [
      'INTEGRATION',
      'STAGING_MODEL',
      'STAGING_PRODUCTION',
      'MODEL',
      'MODEL_PRODUCTION',
      'PRODUCTION',
    ] as Environment[],
    networkHeadersOptions: settings.serverSelect as Record<Environment, string[]>,
  },
};

export const isTestBuild = AppConfig.ENVIRONMENT !== 'PRODUCTION';
