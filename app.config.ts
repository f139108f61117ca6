import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
  withProjectBuildGradle,
  withXcodeProject,
} from 'expo/config-plugins';

// The tools report nothing about us, and a build sends no source maps unless it has been given an account for them.
process.env.EXPO_NO_TELEMETRY ??= '1';
if (!process.env.SENTRY_AUTH_TOKEN) process.env.SENTRY_DISABLE_AUTO_UPLOAD ??= 'true';

const background = '#FFAA98';
const notificationIcon = '@drawable/notification_icon'; // modules/phone has it
const faceIDPermission = 'Face ID unlocks the app for you.';
const cameraPermission = 'The camera reads the numbers of your SIM and your card, and takes photos of your ID.';
const microphonePermission = 'Support can listen to messages that you record in the chat.';
const photosPermission = 'You can send photos to support in the chat.';

/** Where links of the link service lead; each deployment has its own. */
const linkDomain = process.env.LINK_DOMAIN ?? 'tarvel.app.link';
const appleTeamId = process.env.APPLE_TEAM_ID;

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
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: background },
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './assets/firebase/google-services.json',
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.ACTIVITY_RECOGNITION'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: linkDomain }],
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
      associatedDomains: [`applinks:${linkDomain}`],
      entitlements: {
        'aps-environment': 'development', // Xcode names the other one when it signs for the store
        // It lets the app install eSIMs. Xcode signs nothing that asks for it before Apple has granted it.
        ...(process.env.APPLE_ESIM_GRANT && { 'com.apple.CommCenter.fine-grained': ['public-cellular-plan'] }),
      },
    }),
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: ['mailto', 'tel'],
      // Nothing asks for the location. But the payment and marketing kits refer to it, and Apple then wants a reason.
      NSLocationWhenInUseUsageDescription: 'Tarvel works without your location.',
      NSPhotoLibraryUsageDescription: photosPermission,
      NSUserTrackingUsageDescription: 'It shows us which advertisements bring people to Tarvel.',
      UIBackgroundModes: ['remote-notification'],
      // The performance service gets the app's own traces alone: the addresses of some requests name the customer.
      firebase_performance_instrumentation_enabled: false,
    },
  },
  plugins: [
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
    [
      '@sentry/react-native/expo',
      { organization: process.env.SENTRY_ORG ?? 'tarvel', project: process.env.SENTRY_PROJECT ?? 'app' },
    ],
    // Push messages reach the service by the token that the app hands on.
    [
      '@braze/expo-plugin',
      {
        enableFirebaseCloudMessaging: false,
        enableBrazeIosPush: false,
        androidNotificationSmallIcon: notificationIcon,
      },
    ],
    [
      '@config-plugins/react-native-branch',
      { apiKey: process.env.BRANCH_KEY ?? 'key_live_placeholder', iosUniversalLinkDomains: [linkDomain] },
    ],
    ['react-native-permissions', { iosPermissions: ['AppTrackingTransparency', 'Camera', 'FaceID', 'Notifications'] }],
    ['expo-camera', { cameraPermission, microphonePermission, recordAudioAndroid: false }],
    ['expo-local-authentication', { faceIDPermission }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: true }],
    ['expo-sensors', { motionPermission: false }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 120, backgroundColor: background }],
  ],
};

/** Writes into a file of the template, at a place that it must still have. */
const writeAt =
  <File extends { modResults: { contents: string } }>(place: RegExp, text: string) =>
  (file: File) => {
    if (!place.test(file.modResults.contents)) throw new Error(`The native project no longer has a place for ${text}`);
    file.modResults.contents = file.modResults.contents.replace(place, text);
    return file;
  };

/** The template shows a component called "main"; index.ts registers ours under the app's name. */
const withRoot = (given: ExpoConfig) =>
  withAppDelegate(
    withMainActivity(given, writeAt(/(?<=getMainComponentName\(\): String = )"\w+"/, `"${given.name}"`)),
    writeAt(/(?<=var reactNativeFactory: .*)$/m, `\n  let reactNativeFactoryModuleName = "${given.name}"`),
  );

const delegate = 'androidx.appcompat.app.AppCompatDelegate';

/** On dark phones, Android else draws its bars and message boxes dark around our light pages. */
const withLightSystem = (given: ExpoConfig) =>
  withMainApplication(
    given,
    writeAt(/(?<=fun onCreate\(\) \{\n)/, `    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)\n`),
  );

/** iOS hands over the link that starts the app only after the launch, so the link service's kit waits until we listen. */
const withWaitingLinks = (given: ExpoConfig) =>
  withXcodeProject(given, (file) => {
    const { platformProjectRoot, projectName: groupName = '' } = file.modRequest;
    const filepath = join(groupName, 'branch.json');
    writeFileSync(join(platformProjectRoot, filepath), JSON.stringify({ deferInitForPluginRuntime: true }));
    const { addResourceFileToGroup } = IOSConfig.XcodeUtils;
    file.modResults = addResourceFileToGroup({ filepath, groupName, isBuildFile: true, project: file.modResults });
    return file;
  });

/** PayPal's page leads back to the app by a web address that opens it. */
const withPaymentReturn = (given: ExpoConfig) =>
  withAndroidManifest(given, (file) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(file.modResults);
    addMetaDataItemToMainApplication(
      application,
      'au.com.zerik.PAYMENT_RETURN_ADDRESS',
      `https://${linkDomain}/payments`,
    );
    return file;
  });

/** Android else fetches the text reader when the first card is scanned, and that scan finds nothing. */
const withTextReader = (given: ExpoConfig) =>
  withAndroidManifest(given, (file) => {
    const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(ensureToolsAvailable(file.modResults));
    const readers = {
      'android:name': 'com.google.mlkit.vision.DEPENDENCIES',
      'android:value': 'barcode_ui,ocr',
      // The camera's kit names its own reader in the same entry.
      'tools:replace': 'android:value',
    };
    application['meta-data'] = [...(application['meta-data'] ?? []), { $: readers }];
    return file;
  });

/**
 * Two services claim the push messages, and Android hands them to one. The marketing kit's must have them: nobody else
 * shows that kit's messages. React Native Firebase's passes nothing on, and hears of every message by a broadcast anyway.
 * It no longer hears of a renewed token, but the home registers the current one whenever it is shown.
 */
const withPushService = (given: ExpoConfig) =>
  withAndroidManifest(given, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const claim = {
      $: { 'android:priority': '1' } as object,
      action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }],
    };
    const service = {
      $: { 'android:name': 'com.braze.push.BrazeFirebaseMessagingService', 'android:exported': 'false' as const },
      'intent-filter': [claim],
    };
    application.service = [...(application.service ?? []), service];
    return file;
  });

/** The chat kit asks for a library of a closed service, which brings classes that others bring in their newer form. */
const withoutOldLibraries = (given: ExpoConfig) =>
  withProjectBuildGradle(given, (file) => {
    const rule = "exclude group: 'com.google.android.gms', module: 'play-services-gcm'";
    file.modResults.contents += `\nallprojects { configurations.all { ${rule} } }\n`;
    return file;
  });

const withManifest = (given: ExpoConfig) => withPushService(withTextReader(withPaymentReturn(given)));

export default withoutOldLibraries(withManifest(withWaitingLinks(withLightSystem(withRoot(config)))));
