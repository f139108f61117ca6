// Builds the app and starts it on a phone or simulator; the phone's own tools must be there. npm run android, npm run ios
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { runBundler } from './bundler.mjs';
import { ensureNativeProject } from './prebuild.mjs';
import { ensurePackages, Problem, run } from './tools.mjs';

/** A new Android Studio lacks these: the build would fail after minutes, with a misleading message. */
async function ensureAndroidTools() {
  const { ANDROID_HOME = '', JAVA_HOME } = process.env;
  const { output } = await run(JAVA_HOME ? join(JAVA_HOME, 'bin', 'java') : 'java', ['-version']);
  if (!output.includes('version "17')) {
    throw new Problem(
      'Android apps are built with JDK 17, no newer one: install it, and name its folder in JAVA_HOME.',
    );
  }
  if (!existsSync(join(ANDROID_HOME, 'platforms'))) {
    throw new Problem("Name the Android SDK's folder in ANDROID_HOME: Android Studio shows it under SDK Manager.");
  }
}

const [platform, ...options] = process.argv.slice(2);
if (platform === 'android') await ensureAndroidTools();
await ensurePackages();
await ensureNativeProject(platform);
await runBundler([`run:${platform}`, ...options]);
