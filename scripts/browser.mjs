import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { Problem, run, say } from './tools.mjs';

// The first one draws no windows of its own, which take others half of the time.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];

function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = [
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    ...names.flatMap((name) => folders.map((folder) => join(folder, name))),
  ];
  // Some systems have a program of that name that only tells how to install the browser.
  return places.find((path) => existsSync(path) && spawnSync(path, ['--version']).status === 0);
}

async function installBrowser() {
  say('Installing Chromium …');
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  await run('apt-get', ['update']);
  const install = (name) => run('apt-get', ['install', '-y', '--no-install-recommends', name], { env });
  if ((await install('chromium-headless-shell')).ok) return;
  const { ok, output } = await install('chromium');
  if (!ok) console.log(output);
}

/** Finds a browser for the journeys; where there is none, the system's package manager brings it. */
export async function ensureBrowser() {
  const named = process.env.BROWSER_PATH;
  if (named && !existsSync(named)) throw new Problem(`BROWSER_PATH names a program that isn't there: ${named}`);
  const found = named || findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) await installBrowser();
  const installed = findBrowser();
  if (installed) return installed;
  throw new Problem('The journeys need Chromium or Chrome: install one, or name its program in BROWSER_PATH.');
}
