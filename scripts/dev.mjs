// The app in a browser, with fast refresh: npm run dev
import { setTimeout as pause } from 'node:timers/promises';
import { runBundler } from './bundler.mjs';
import { answers, ensurePackages, freePort, say } from './tools.mjs';

await ensurePackages();
const port = process.env.PORT ?? (await freePort(8081));
await runBundler(['start', '--port', port, ...process.argv.slice(2)]);
while (!(await answers(port))) await pause(200);
say(`The app is at http://localhost:${port}/phone`);
