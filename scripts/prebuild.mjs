// Generates the native projects. Run by itself, it makes them in a copy of the project that is thrown away: the proof
// that they can be made.
import { cpSync, existsSync, mkdtempSync, rmSync, statSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ensurePackages, Problem, root, run, say, tool } from './tools.mjs';

/** What the native projects are made of. The rest may change while it is copied. */
const needed = ['.env', 'app.config.ts', 'assets', 'index.ts', 'modules', 'package.json', 'tsconfig.json'];

/** The template that `expo` brings along belongs to a later version, so it gets that of ours, packed. */
async function packTemplate(folder) {
  const template = join(root, 'node_modules', 'expo-template-bare-minimum');
  const { ok, output } = await run('npm', ['pack', template, '--pack-destination', folder, '--silent']);
  if (!ok) throw new Problem(`The template could not be packed:\n${output}`);
  return join(folder, output.trim().split('\n').pop());
}

/** Generates the native projects of `platform` ("android", "ios" or "all") in the project at `cwd`. */
export async function prebuild(cwd, platform = 'all') {
  const packed = mkdtempSync(join(tmpdir(), 'template-'));
  try {
    const template = await packTemplate(packed);
    const args = ['prebuild', '--clean', '--no-install', '--platform', platform, '--template', template];
    const { ok, output } = await run(tool('expo'), args, { cwd, env: { CI: '1' } });
    if (!ok) throw new Problem(`The native projects could not be generated:\n${output}`);
    return output;
  } finally {
    rmSync(packed, { recursive: true, force: true });
  }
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

/** Whether the project of a platform is there and has seen the last change of what it is generated from. */
function isFresh(platform) {
  const folder = join(root, platform);
  const made = existsSync(folder) && statSync(folder).birthtimeMs;
  return made && ['app.config.ts', 'package-lock.json'].every((file) => statSync(join(root, file)).mtimeMs < made);
}

/** Generates the project of a platform unless it is fresh. */
export async function ensureNativeProject(platform) {
  if (isFresh(platform)) return;
  say(`Generating the ${platform} project …`);
  await prebuild(root, platform);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await ensurePackages();
  await prebuildCopy();
  say('The native projects of Android and iOS can be generated');
}
