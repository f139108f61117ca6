/*
 * Joins the sandbox's services into one Hono app and serves it on the local machine. The modules
 * that are given the `World` share that one object, which `startSandbox` creates and also returns,
 * so a test can change or inspect the very state that requests see. In `build` the order of
 * registration is the order of handling: the origin check, then mishaps, then the services and
 * pages, and last the reply for whatever is left. Run directly, it starts a sandbox from the
 * command line; an import starts none.
 */
import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { content } from './content/server';
import { halm } from './halm';
import { gateway } from './other/gateway';
import { helper } from './other/helper';
import { idLookup, psma } from './other/lookups';
import { website } from './other/website';
import { peopleAPI } from './people/api';
import { goesWrong, otherRequests } from './people/goesWrong';
import { mayGoWrong } from './world/mishaps';
import { type Switches, World } from './world/World';

type Options = {
  /** 0: any free one. */
  port?: number;
  /** Folder of the exported browser preview. */
  preview?: string;
  switches?: Partial<Switches>;
};

type Sandbox = { port: number; url: string; world: World; close(): Promise<void> } & ReturnType<typeof goesWrong>;

/**
 * Read anew for each request, so a changed page shows without a restart.
 */
const page = (name: string) => readFileSync(join(__dirname, 'people', `${name}.html`), 'utf8');
/**
 * Only below these paths is an unanswered request logged as an error; elsewhere, as for a
 * browser's `/favicon.ico`, it just gets the 404.
 */
const services = /^\/(api|helper|content|psma|id-lookup|gateway|pictures)\//;
const addressInPath = /[^/]+(@|%40)[^/]+/g;

function build(world: World, preview?: string) {
  const app = new Hono();
  // Other websites may be open in the same browser; phones name no origin.
  app.use(async (c, next) => {
    // Scheme, host and port must all match. A request without an `Origin` header is given the
    // sandbox's own and passes.
    const { origin } = new URL(c.req.url);
    if ((c.req.header('Origin') ?? origin) !== origin) return c.json({ message: 'Not for other websites' }, 403);
    return next();
  });
  // Has to come before the routes, since a handler that has replied would leave the mishap no
  // chance to step in.
  for (const [request, path] of Object.entries(otherRequests)) app.use(path, mayGoWrong(world, request));
  app.route('/api/v3', halm(world));
  app.route('/helper', helper(world));
  app.route('/gateway', gateway(world));
  app.route('/content', content());
  app.route('/psma', psma());
  app.route('/id-lookup', idLookup());
  app.route('/sandbox/api', peopleAPI(world));
  app.route('/sandbox/website', website());
  app.use('/pictures/*', serveStatic({ root: join(__dirname, 'content') }));
  for (const path of ['/', '/phone']) app.get(path, (c) => c.html(page('frame'))); // the bundler keeps "/" for itself
  app.get('/sandbox/', (c) => c.html(page('page')));
  for (const path of ['/app', '/sandbox']) app.get(path, (c) => c.redirect(`${path}/`));
  if (preview) {
    app.use('/app/*', serveStatic({ root: preview, rewriteRequestPath: (path) => path.slice('/app'.length) }));
    // The app has one page; what stands behind its address is its own affair.
    app.get('/app/*', serveStatic({ root: preview, path: 'index.html' }));
  }
  app.get('/app/*', (c) => c.html(page('no-preview'), 404));
  app.notFound((c) => {
    const message = 'Nothing answers this';
    // `path` holds no query string, and a segment with an email address becomes “…”, so neither
    // gets into the log or the terminal.
    const path = c.req.path.replace(addressInPath, '…');
    if (services.test(path)) {
      const entry = world.note(`${c.req.method} ${path}`, { status: 404, isError: true, note: message });
      console.error(`${entry.request}: ${message}`);
    }
    return c.json({ message }, 404);
  });
  return app;
}

/** Starts one sandbox with a world of its own. */
export function startSandbox({ port = 0, preview, switches }: Options = {}) {
  const world = new World(switches);
  return new Promise<Sandbox>((resolve, reject) => {
    // Else it closes connections that were idle for five seconds, on a busy machine just when the next request comes.
    const serverOptions = { keepAliveTimeout: 0 };
    const { fetch } = build(world, preview);
    const server = serve({ fetch, port, hostname: '127.0.0.1', serverOptions }, (info: AddressInfo) => {
      const close = () =>
        new Promise<void>((done) => {
          // `close` waits for open connections, and idle ones are never timed out here, so they
          // are cut right afterwards; otherwise the promise might stay pending.
          server.close(() => done());
          if ('closeAllConnections' in server) server.closeAllConnections();
        });
      // The port really in use, which differs from the one asked for when that was 0.
      const { port } = info;
      resolve({ port, url: `http://127.0.0.1:${port}`, world, close, ...goesWrong(world) });
    });
    // A port that is taken is reported by this event, not by an exception from `serve`.
    server.on('error', reject);
  });
}

if (require.main === module) {
  const { values } = parseArgs({ options: { port: { type: 'string' }, preview: { type: 'string' } } });
  startSandbox({
    port: Number(values.port ?? 0),
    preview: values.preview,
    switches: { activationTime: 20, consentTime: 3000, portingHours: 'open' },
  }).then(
    ({ url }) => console.log(values.preview ? `The app is at ${url}` : `The sandbox is at ${url}/sandbox/`),
    ({ code, message }) => {
      console.error(code === 'EADDRINUSE' ? `Port ${values.port} is taken: choose another, as in PORT=4601.` : message);
      process.exitCode = 1;
    },
  );
}
