// Builds the app and starts it on a phone or simulator; the phone's own tools must be there. npm run android, npm run ios
import { spawn } from 'node:child_process';
import { ensureNativeProject } from './prebuild.mjs';
import { ensurePackages, root, tool } from './tools.mjs';

const [platform, ...options] = process.argv.slice(2);
await ensurePackages();
await ensureNativeProject(platform);
spawn(tool('expo'), [`run:${platform}`, ...options], { cwd: root, stdio: 'inherit' }).on('exit', (code) =>
  process.exit(code ?? 0),
);
