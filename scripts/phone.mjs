// Builds the app and starts it on a phone or simulator; the phone's own tools must be there. npm run android, npm run ios
import { runBundler } from './bundler.mjs';
import { ensureNativeProject } from './prebuild.mjs';
import { ensurePackages } from './tools.mjs';

const [platform, ...options] = process.argv.slice(2);
await ensurePackages();
await ensureNativeProject(platform);
await runBundler([`run:${platform}`, ...options]);
