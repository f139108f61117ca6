import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

process.env.EXPO_NO_TELEMETRY ??= '1'; // the tools report nothing about us

const background = '#FFAA98';
const notificationIcon = '@drawable/notification_icon'; // modules/phone has it
const faceIDPermission = 'Face ID unlocks the app for you.';
const cameraPermission = 'The camera reads the numbers on your SIM and credit card, and takes photos of your ID.';
const microphonePermission = 'You can send voice messages to support in the chat.';
const photosPermission = 'You can send photos to support in the chat.';

/** Where links of the link service lead; each deployment has its own. The second one is for browsers inside other apps. */
const linkDomains: string[] = (process.env.LINK_DOMAIN ?? 'tarvel.app.link,tarvel-alternate.app.link').split(/, */);
const appleTeamId = process.env.APPLE_TEAM_ID;
const marketingKey = process.env.EXPO_PUBLIC_BRAZE_API_KEY;

/** Of the settings that a build for customers reads, those that still have the value of `.env`. */
const samples = Object.entries(process.env).filter(
  ([name, value = '']) =>
    /^EXPO_PUBLIC_(?!.*(INTEGRATION|STAGING|MODEL))/.test(name) && /^\/|^http:$|sandbox|example|0{6}/.test(value),
);
if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'PRODUCTION' && samples.length) {
  const names = samples.map(([name]) => name).join('\n');
  throw new Error(`A build for customers needs its own values in .env.local for:\n${names}`);
}

const config: ExpoConfig = {
  name: 'Tarvel',
  slug: 'tarvel',
  version: '1.0.0',
  // The second one brings customers back from the payment gateway.
  scheme: ['tarvel', 'au.com.zerik.ios.payments'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  experiments: { baseUrl: '/app' },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  android: {
    package: 'au.com.zerik.android',
    versionCode: 1,
    allowBackup: false, // the link service's kit else takes a new installation for an old one, and its link gets lost
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: background },
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './assets/firebase/google-services.json',
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.ACTIVITY_RECOGNITION'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkDomains.map((host) => ({ scheme: 'https', host })),
      },
    ],
  },
  ios: {
    bundleIdentifier: 'au.com.zerik.ios',
    buildNumber: '1',
    supportsTablet: false,
    googleServicesFile: process.env.GOOGLE_SERVICE_INFO_PLIST ?? './assets/firebase/GoogleService-Info.plist',
    // Without a team's certificate, not even a simulator's build may ask for these.
    ...(appleTeamId && {
      appleTeamId,
      associatedDomains: linkDomains.map((domain) => `applinks:${domain}`),
      entitlements: {
        'aps-environment': 'development', // Xcode names the other one when it signs for the store
        // It lets the app install eSIMs. Xcode signs nothing that asks for it before Apple has granted it.
        ...(process.env.APPLE_ESIM_GRANT && { 'com.apple.CommCenter.fine-grained': ['public-cellular-plan'] }),
      },
    }),
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: ['mailto', 'tel', 'tarvel'],
      // Nothing asks for the location or the motion data. But kits refer to them, and Apple then wants a reason.
      NSLocationWhenInUseUsageDescription: 'Tarvel works without your location.',
      NSMotionUsageDescription: 'Tarvel works without your motion data.',
      NSPhotoLibraryAddUsageDescription: 'You can save pictures from web pages that Tarvel shows.',
      NSPhotoLibraryUsageDescription: photosPermission,
      NSUserTrackingUsageDescription: 'This shows us which ads bring people to Tarvel.',
      UIBackgroundModes: ['remote-notification'],
      // The performance service gets the app's own traces alone: the addresses of some requests name the customer.
      firebase_performance_instrumentation_enabled: false,
    },
  },
  plugins: [
    // Ours are named with their endings: `npm run android` and `npm run ios` look into the files named here for changes.
    './plugins/withTemplateCode.ts',
    './plugins/withWaitingLinks.ts',
    ['./plugins/withManifest.ts', { linkDomain: linkDomains[0] }],
    './plugins/withoutOldLibraries.ts',
    [
      'expo-build-properties',
      {
        ios: {
          enableSceneSupport: true, // iOS 27 ends apps without it at launch
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBCrashlytics',
            'RNFBMessaging',
            'RNFBPerf',
            'RNFBRemoteConfig',
          ],
        },
        android: {
          kotlinVersion: '2.1.20',
          packagingOptions: { pickFirst: ['**/libc++_shared.so'] },
          manifestQueries: {
            intent: ['mailto', 'tel', 'market'].map((scheme) => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/messaging', { android: { notificationIcon } }],
    '@react-native-firebase/crashlytics',
    // None for the performance service: on Android it would measure all requests, and the app's traces don't need it.
    // The error reporter's sends source maps, with the account in this file. The app's own reports don't need it.
    ...(existsSync('.env.sentry-build-plugin') ? ['@sentry/react-native/expo'] : []),
    [
      '@braze/expo-plugin',
      {
        // Both kits must know their key before our code runs: a pressed message may start the app, and they open its link.
        androidApiKey: marketingKey,
        iosApiKey: marketingKey,
        baseUrl: process.env.EXPO_PUBLIC_BRAZE_ENDPOINT,
        androidHandlePushDeepLinksAutomatically: true,
        enableBrazeIosPush: true,
        iosForwardUniversalLinks: true,
        enableFirebaseCloudMessaging: false, // push messages reach the service by the token that the app hands on
        androidNotificationSmallIcon: notificationIcon,
      },
    ],
    [
      '@config-plugins/react-native-branch',
      { apiKey: process.env.BRANCH_KEY ?? 'key_live_placeholder', iosUniversalLinkDomains: linkDomains },
    ],
    ['react-native-permissions', { iosPermissions: ['AppTrackingTransparency', 'Camera', 'FaceID', 'Notifications'] }],
    ['expo-camera', { cameraPermission, microphonePermission, recordAudioAndroid: false }],
    ['expo-local-authentication', { faceIDPermission }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: true }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 120, backgroundColor: background }],
  ],
};

export default config;
