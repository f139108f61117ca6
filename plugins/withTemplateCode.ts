import { type ConfigPlugin, withAppDelegate, withMainActivity, withMainApplication } from 'expo/config-plugins';

/** Writes into a file of the template, at a place that it must still have. */
const writeAt =
  <File extends { modResults: { contents: string } }>(place: RegExp, text: string) =>
  (file: File) => {
    if (!place.test(file.modResults.contents)) throw new Error(`The native project no longer has a place for ${text}`);
    file.modResults.contents = file.modResults.contents.replace(place, text);
    return file;
  };

/** The template shows a component called "main"; index.ts registers ours under the app's name. */
const withRoot: ConfigPlugin = (config) =>
  withAppDelegate(
    withMainActivity(config, writeAt(/(?<=getMainComponentName\(\): String = )"\w+"/, `"${config.name}"`)),
    writeAt(/(?<=var reactNativeFactory: .*)$/m, `\n  let reactNativeFactoryModuleName = "${config.name}"`),
  );

const delegate = 'androidx.appcompat.app.AppCompatDelegate';

/** On dark phones, Android else draws its bars and message boxes dark around our light pages. */
const withLightSystem: ConfigPlugin = (config) =>
  withMainApplication(
    config,
    writeAt(/(?<=fun onCreate\(\) \{\n)/, `    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)\n`),
  );

/** Changes to the code that Expo's template brings. */
const withTemplateCode: ConfigPlugin = (config) => withLightSystem(withRoot(config));

export default withTemplateCode;
