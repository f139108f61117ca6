import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import { connect } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseEnv } from 'node:util';

export const root = fileURLToPath(new URL('..', import.meta.url));

// The tools report nothing about us, and ask no server for news.
Object.assign(process.env, {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_UNSTABLE_HEADLESS: '1', // else the bundler downloads a debugger at each start
  DO_NOT_TRACK: '1',
});
// Many containers set it to "production" for all programs. Each of our tools knows its own.
delete process.env.NODE_ENV;

/** A failure whose message says what to do. Where in our scripts it arose helps nobody. */
export class Problem extends Error {}

process.on('uncaughtException', (error) => {
  console.error(error instanceof Problem ? error.message : error);
  process.exit(1);
});

/** Whether this Node is one that the packages work with: "^" allows the later ones of a major version, ">=" all. */
function hasFittingNode() {
  const { engines } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const [major, minor, patch] = process.versions.node.split('.').map(Number);
  return engines.node.split(' || ').some((range) => {
    const [from, ...least] = range.match(/\d+/g).map(Number);
    if (major !== from) return range.startsWith('>=') && major > from;
    return minor > least[0] || (minor === least[0] && patch >= least[1]);
  });
}

if (!hasFittingNode()) {
  throw new Problem(`Node ${process.versions.node} won't do: install Node 20.19.4, 22.13, 24.3 or newer (nodejs.org).`);
}

/** Says what we are waiting for. */
export const say = (text) => console.log(`· ${text}`);

/** Runs a program in the project's folder, silently; what it printed comes back. */
export function run(command, args, { env = {}, cwd = root } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const take = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', take);
    child.stderr.on('data', take);
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}` }));
    // The bundler begins with the names of all settings, which would hide what went wrong.
    child.on('close', (code) => resolve({ ok: code === 0, output: output.replace(/^env: .*\n/gm, '') }));
  });
}

/** Runs a program that talks to the terminal itself, for as long as this script runs. */
export function runBeside(command, args, { env = {}, stdio = 'inherit' } = {}) {
  const child = spawn(command, args, { cwd: root, env: { ...process.env, ...env }, stdio });
  for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
  return child;
}

/** A program that the project's packages bring. */
export const tool = (name) => join(root, 'node_modules', '.bin', name);

/** The first port from the given one on at which no program answers. */
export const freePort = async (port) => ((await answers(port)) ? freePort(port + 1) : port);

/** Whether a program answers at a port of this machine. */
export const answers = (port) =>
  new Promise((resolve) => {
    const call = connect(port, '127.0.0.1');
    call.on('error', () => resolve(false));
    call.on('connect', () => {
      call.destroy();
      resolve(true);
    });
  });

const recordedPackages = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;

/** Whether the installed packages are those of the lock file; some are only meant for other machines. */
function hasPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, installed))) return false;
  const there = recordedPackages(installed);
  return Object.entries(recordedPackages('package-lock.json')).every(
    ([path, { version, optional }]) => !path || optional || there[path]?.version === version,
  );
}

/** Installs the packages of the lock file unless they are there. */
export async function ensurePackages() {
  if (hasPackages()) return;
  say('Installing the packages (about a minute, once) …');
  const env = { PLAYWRIGHT_SKIP_BROWSER_DOWNLOAD: '1' };
  const { ok, output } = await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], { env });
  if (!ok) throw new Problem(`The packages could not be installed:\n${output}`);
}

function* files(path) {
  const full = join(root, path);
  const found = statSync(full, { throwIfNoEntry: false });
  if (!found) return;
  if (found.isFile()) yield `${path} ${found.size} ${found.mtimeMs}`;
  else for (const name of readdirSync(full).sort()) yield* files(join(path, name));
}

const sources = [
  'src',
  'assets',
  'index.ts',
  'app.config.ts',
  '.env',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
  'scripts/arrangeScripts.js',
];

/** The settings of `.env`: `.env.local` is for the phones of customers and developers. */
export const samples = () => ({ ...parseEnv(readFileSync(join(root, '.env'), 'utf8')), ...process.env });

const previews = join(root, '.cache', 'previews');
const DAY = 24 * 60 * 60 * 1000;

function forgetOldPreviews() {
  for (const name of readdirSync(previews)) {
    const folder = join(previews, name);
    const { mtimeMs } = statSync(folder, { throwIfNoEntry: false }) ?? {};
    if (mtimeMs < Date.now() - DAY) rmSync(folder, { recursive: true, force: true });
  }
}

/**
 * Builds the browser preview unless it is there and nothing that it is made of has changed. Returns its folder: each
 * state of the sources has one of its own, since others may be using the last one.
 */
export async function ensurePreview() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const parts = [...sources.flatMap((path) => [...files(path)]), ...settings.sort()];
  const fingerprint = createHash('sha256').update(parts.join('\n')).digest('hex');
  const preview = join(previews, fingerprint.slice(0, 16));
  if (existsSync(preview)) {
    utimesSync(preview, new Date(), new Date());
    return preview;
  }
  mkdirSync(previews, { recursive: true });
  forgetOldPreviews();
  const unfinished = mkdtempSync(`${preview}-`);
  say('Building the browser preview (a minute the first time, seconds later) …');
  const env = {
    EXPO_UNSTABLE_LIVE_BINDINGS: '0', // exports become plain values, which start faster
    ...samples(),
  };
  const { ok, output } = await run(tool('expo'), ['export', '-p', 'web', '--output-dir', unfinished], { env });
  if (!ok) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Problem(`The preview could not be built:\n${output}`);
  }
  // Somebody else may have been faster.
  if (existsSync(preview)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, preview);
  return preview;
}
