import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { addMetaDataItemToMainApplication, ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;
type Application = ReturnType<typeof getMainApplicationOrThrow>;

/** Android else fetches the text reader when the first card is scanned, and that scan finds nothing. */
function addTextReader(application: Application) {
  const readers = {
    'android:name': 'com.google.mlkit.vision.DEPENDENCIES',
    'android:value': 'barcode_ui,ocr',
    // The camera's kit names its own reader in the same entry.
    'tools:replace': 'android:value',
  };
  application['meta-data'] = [...(application['meta-data'] ?? []), { $: readers }];
}

/**
 * Two services claim the push messages, and Android hands them to one. The marketing kit's must have them: nobody else
 * shows that kit's messages. React Native Firebase's passes nothing on (once it does, this can go), and hears of every
 * message by a broadcast anyway. It no longer hears of a renewed token, but the home registers the current one whenever it
 * is shown.
 */
function addPushService(application: Application) {
  const claim = {
    $: { 'android:priority': '1' } as object,
    action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }],
  };
  const service = {
    $: { 'android:name': 'com.braze.push.BrazeFirebaseMessagingService', 'android:exported': 'false' as const },
    'intent-filter': [claim],
  };
  application.service = [...(application.service ?? []), service];
}

/** What Android is told about the app beyond what Expo and the kits write. */
const withManifest: ConfigPlugin<{ linkDomain: string }> = (config, { linkDomain }) =>
  withAndroidManifest(config, (file) => {
    const application = getMainApplicationOrThrow(ensureToolsAvailable(file.modResults));
    // PayPal's page leads back to the app by a web address that opens it.
    const returnAddress = `https://${linkDomain}/payments`;
    addMetaDataItemToMainApplication(application, 'au.com.zerik.PAYMENT_RETURN_ADDRESS', returnAddress);
    // All texts are English. Android else turns parts of the pages round on phones set to Arabic, say.
    application.$['android:supportsRtl'] = 'false';
    application.$['tools:replace'] = 'android:supportsRtl,android:allowBackup'; // kits say "true"
    addTextReader(application);
    addPushService(application);
    // Google else hides the app from phones whose camera lacks one of these.
    file.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return file;
  });

export default withManifest;
