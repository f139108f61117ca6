import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/**
 * Until the chat kit drops it: a library of a closed service, which brings classes that others bring in their newer form.
 */
const withoutOldLibraries: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (file) => {
    const rule = "exclude group: 'com.google.android.gms', module: 'play-services-gcm'";
    file.modResults.contents += `\nallprojects { configurations.all { ${rule} } }\n`;
    return file;
  });

export default withoutOldLibraries;
