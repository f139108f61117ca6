import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

// The tools report nothing about us, and ask no server for news.
Object.assign(process.env, {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  DO_NOT_TRACK: '1',
});

/** Says what we are waiting for. */
export const say = (text) => console.log(`· ${text}`);

/** Runs a program in the project's folder; its output comes back, and is shown as it comes unless `quiet`. */
export function run(command, args, { quiet = false, env = {}, cwd = root } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const take = (stream) => (chunk) => {
      output += chunk;
      if (!quiet) stream.write(chunk);
    };
    child.stdout.on('data', take(process.stdout));
    child.stderr.on('data', take(process.stderr));
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}` }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** A program that the project's packages bring. */
export const tool = (name) => join(root, 'node_modules', '.bin', name);

const hash = (text) => createHash('sha256').update(text).digest('hex');

/** Does a piece of work only when its result is missing, or what it depends on has changed since it last went well. */
async function unlessDone(name, result, fingerprint, work) {
  const stamp = join(root, '.cache', `${name}.stamp`);
  if (existsSync(result) && existsSync(stamp) && readFileSync(stamp, 'utf8') === fingerprint) return;
  await work();
  mkdirSync(join(root, '.cache'), { recursive: true });
  writeFileSync(stamp, fingerprint);
}

/** Installs the packages of the lock file when they are not there yet. */
export async function ensurePackages() {
  const lock = hash(readFileSync(join(root, 'package-lock.json')));
  await unlessDone('packages', join(root, 'node_modules', '.package-lock.json'), lock, async () => {
    say('Installing the packages (about a minute, once) …');
    const env = { PLAYWRIGHT_SKIP_BROWSER_DOWNLOAD: '1' };
    const { ok, output } = await run('npm', ['ci', '--no-audit', '--no-fund'], { quiet: true, env });
    if (!ok) throw new Error(`The packages could not be installed:\n${output}`);
  });
}

function* files(path) {
  const full = join(root, path);
  if (!existsSync(full)) return;
  if (statSync(full).isFile()) yield `${path} ${statSync(full).size} ${statSync(full).mtimeMs}`;
  else for (const name of readdirSync(full).sort()) yield* files(join(path, name));
}

export const preview = join(root, '.cache', 'preview');

/** Builds the browser preview when its sources have changed. */
export async function ensurePreview() {
  const sources = [
    'src',
    'assets',
    'index.ts',
    'app.config.ts',
    '.env',
    '.env.local',
    'package-lock.json',
    'metro.config.js',
  ];
  const fingerprint = hash(sources.flatMap((path) => [...files(path)]).join('\n'));
  await unlessDone('preview', preview, fingerprint, async () => {
    say('Building the browser preview (a minute the first time, seconds later) …');
    const { ok, output } = await run(tool('expo'), ['export', '-p', 'web', '--output-dir', preview], { quiet: true });
    if (!ok) throw new Error(`The preview could not be built:\n${output}`);
  });
}

const browsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
const installedBrowsers = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'];

const findBrowser = () =>
  process.env.BROWSER_PATH ??
  installedBrowsers.find(existsSync) ??
  browsers
    .map((name) => spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' }).stdout?.trim())
    .find(Boolean);

/** Finds a browser for the journeys; where there is none, the system's package manager brings it. */
export async function ensureBrowser() {
  if (!findBrowser() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    say('Installing Chromium …');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    await run('apt-get', ['update'], { quiet: true });
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], { quiet: true, env });
  }
  const found = findBrowser();
  if (!found) throw new Error('The journeys need Chromium or Chrome: install one, or name it in BROWSER_PATH.');
  return found;
}
