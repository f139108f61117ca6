import { freePort, runBeside, tool } from './tools.mjs';

/** Runs the bundler beside a sandbox, and passes the sandbox's addresses on to it (see metro.config.js). */
export async function runBundler(args) {
  const port = String(process.env.SANDBOX_PORT ?? (await freePort(4700)));
  const watch = ['watch', '--clear-screen=false', 'sandbox/server.ts', '--port', port];
  // Keys are the bundler's, and so is the address to open.
  const sandbox = runBeside(tool('tsx'), watch, { stdio: ['ignore', 'ignore', 'inherit'] });
  runBeside(tool('expo'), args, { env: { SANDBOX_PORT: port } }).on('exit', (code) => {
    sandbox.kill();
    process.exit(code ?? 0);
  });
}
