import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidStyles,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
  withPlugins,
} from 'expo/config-plugins';

/** Writes into a file of the template, at a place that it must still have. */
const writeAt =
  <File extends { modResults: { contents: string } }>(place: RegExp, text: string) =>
  (file: File) => {
    if (!place.test(file.modResults.contents)) throw new Error(`The native project no longer has a place for ${text}`);
    file.modResults.contents = file.modResults.contents.replace(place, text);
    return file;
  };

/** The template shows a component called "main"; index.ts registers ours as "Tarvel". */
const withRoot: ConfigPlugin = (config) =>
  withAppDelegate(
    withMainActivity(config, writeAt(/(?<=getMainComponentName\(\): String = )"\w+"/, '"Tarvel"')),
    writeAt(/(?<=var reactNativeFactory: .*)$/m, '\n  let reactNativeFactoryModuleName = "Tarvel"'),
  );

const delegate = 'androidx.appcompat.app.AppCompatDelegate';
const atStart = `    au.com.zerik.phone.setUpNetwork()
    // On dark phones, Android else draws its bars and message boxes dark around our light pages.
    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)
`;

const withStart: ConfigPlugin = (config) => withMainApplication(config, writeAt(/(?<=fun onCreate\(\) \{\n)/, atStart));

/**
 * Without this, iPhones keep replies and their addresses in a file: the customer's data, and the password that is checked.
 * It can go once the services forbid that in their replies.
 */
const withoutReplyFile: ConfigPlugin = (config) =>
  withAppDelegate(
    config,
    writeAt(
      /(?=let delegate = ReactNativeDelegate\(\))/,
      'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)\n    ',
    ),
  );

const keepFirstIntent = `  private var wasResumed = false

  override fun onResume() {
    super.onResume()
    wasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (wasResumed) super.onNewIntent(intent) else setIntent(intent)
  }

`;

/**
 * Android may have closed the app in the background. Whatever opens it then comes before the activity resumes, and the
 * link service's kit, which learns of the activity only then, would crash (until it checks for that). The kits read what is
 * kept as at any start.
 */
const withReopening: ConfigPlugin = (config) =>
  withMainActivity(config, writeAt(/(?<=class MainActivity : ReactActivity\(\) \{\n)/, keepFirstIntent));

const intent = 'android.content.Intent';
const forgetUsedIntent = `if (savedInstanceState != null || intent.flags and ${intent}.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = ${intent}(this, javaClass)
    }
    `;

/**
 * Who comes back to an app that Android has closed gets the intent that once opened it: its link or message, again, until
 * the kits themselves ignore it.
 */
const withoutUsedIntents: ConfigPlugin = (config) =>
  withMainActivity(config, writeAt(/(?=super\.onCreate\(null\))/, forgetUsedIntent));

/** Some makers' phones else repaint the pages themselves in dark mode, and titles can't be read. */
const withoutForcedDark: ConfigPlugin = (config) =>
  withAndroidStyles(config, (file) => {
    const item = { parent: { name: 'AppTheme' }, name: 'android:forceDarkAllowed', value: 'false' };
    file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, { add: true, ...item });
    return file;
  });

/** Changes to the code that Expo's template brings. */
const withTemplateCode: ConfigPlugin = (config) =>
  withPlugins(config, [withRoot, withStart, withoutReplyFile, withReopening, withoutUsedIntents, withoutForcedDark]);

export default withTemplateCode;
