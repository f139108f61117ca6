// Opens the app in a browser, with the sandbox that plays its remote services: npm start
import { spawn } from 'node:child_process';
import { ensurePackages, ensurePreview, preview, root, tool } from './tools.mjs';

await ensurePackages();
await ensurePreview();
const port = process.env.PORT ?? '4600';
spawn(tool('tsx'), ['sandbox/server.ts', '--port', port, '--preview', preview], { cwd: root, stdio: 'inherit' }).on(
  'exit',
  (code) => process.exit(code ?? 0),
);
