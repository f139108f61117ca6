// Generates the native projects. Run by itself, it makes them in a copy of the project that is thrown away: the proof
// that they can be made.
import { createHash } from 'node:crypto';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ensurePackages, Problem, root, run, say, tool } from './tools.mjs';

/** What the native projects are made of. The rest may change while it is copied. */
const needed = ['.env', 'app.config.ts', 'assets', 'index.ts', 'modules', 'package.json', 'plugins', 'tsconfig.json'];

/** Generates the native projects of `platform` ("android", "ios" or "all") in the project at `cwd`. */
export async function prebuild(cwd, platform = 'all') {
  const args = ['prebuild', '--clean', '--no-install', '--platform', platform];
  const { ok, output } = await run(tool('expo'), args, { cwd, env: { CI: '1' } });
  if (!ok) throw new Problem(`The native projects could not be generated:\n${output}`);
  return output;
}

/** Does the same in a copy, hands its folder to `look`, and throws it away. */
export async function prebuildCopy(look = () => {}) {
  const copy = mkdtempSync(join(tmpdir(), 'native-projects-'));
  try {
    for (const name of needed) cpSync(join(root, name), join(copy, name), { recursive: true });
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
    await prebuild(copy);
    return await look(copy);
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

/** What packages leave out silently once an option, or a line of the template that they look for, has changed. */
const written = {
  'android/app/src/main/res/values/braze.xml': ['com_braze_api_key', 'com_braze_handle_push_deep_links_automatically'],
  'ios/Tarvel/Info.plist': ['ApiKey', 'UseBrazePush', 'ForwardUniversalLinks'],
  'ios/Tarvel/AppDelegate.swift': ['FirebaseApp.configure()'],
};

function checkPackages(folder) {
  for (const [file, names] of Object.entries(written)) {
    const text = readFileSync(join(folder, file), 'utf8');
    const missing = names.filter((name) => !text.includes(name));
    if (missing.length) throw new Problem(`A package no longer does its part: ${file} lacks ${missing}.`);
  }
}

/**
 * Stands for all that the native projects are made of: the settings, wherever they were given, and the files that they
 * name, among them app.config.ts and package.json.
 */
async function fingerprint() {
  const { ok, output } = await run(tool('expo'), ['config', '--json']);
  if (!ok) throw new Problem(`The settings could not be read:\n${output}`);
  const files = output.match(/[^"]+\.\w+(?=")/g).map((name) => resolve(root, name));
  const contents = files.filter((file) => existsSync(file)).map((file) => readFileSync(file));
  return createHash('sha256')
    .update(Buffer.concat([Buffer.from(output), ...contents]))
    .digest('hex');
}

/** Generates the project of a platform unless it is there and made of the same. */
export async function ensureNativeProject(platform) {
  const note = join(root, platform, 'fingerprint');
  const current = await fingerprint();
  if (existsSync(note) && readFileSync(note, 'utf8') === current) return;
  say(`Generating the ${platform} project …`);
  await prebuild(root, platform);
  writeFileSync(note, current);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await ensurePackages();
  process.env.EXPO_PUBLIC_BRAZE_API_KEY = 'any';
  await prebuildCopy(checkPackages);
  say('The native projects of Android and iOS can be generated');
}
