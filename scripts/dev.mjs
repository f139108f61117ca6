// The app with fast refresh: the bundler serves it and passes the sandbox's addresses on to the sandbox. npm run dev
import { spawn } from 'node:child_process';
import { ensurePackages, root, tool } from './tools.mjs';

await ensurePackages();
const port = process.env.SANDBOX_PORT ?? '4601';
const options = { cwd: root, stdio: 'inherit', env: { ...process.env, SANDBOX_PORT: port } };
const sandbox = spawn(tool('tsx'), ['watch', 'sandbox/server.ts', '--port', port], options);
const bundler = spawn(tool('expo'), ['start', '--web', ...process.argv.slice(2)], options);
bundler.on('exit', (code) => {
  sandbox.kill();
  process.exit(code ?? 0);
});
