// Opens the app in a browser, with the sandbox that plays its remote services: npm start
import { ensurePackages, ensurePreview, freePort, runBeside, tool } from './tools.mjs';

await ensurePackages();
const preview = await ensurePreview();
const port = process.env.PORT ?? (await freePort(4600));
const sandbox = runBeside(tool('tsx'), ['sandbox/server.ts', '--port', port, '--preview', preview]);
sandbox.on('exit', (code) => process.exit(code ?? 0));
