// Everything that must hold before a change lands: npm test. With names of steps, only those: npm test -- types journeys
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ensureBrowser, ensurePackages, ensurePreview, preview, root, run, say, tool } from './tools.mjs';

const chosen = process.argv.slice(2);
const counts = { passed: 0, failed: 0 };
const failures = [];

async function step(name, command, args, options) {
  if (chosen.length && !chosen.includes(name.split(' ')[0])) return;
  const start = Date.now();
  const { ok, output } = await run(command, args, { quiet: true, ...options });
  say(`${ok ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (ok) return;
  failures.push(name);
  console.log(output);
}

function count(file, read) {
  const path = join(root, '.cache', file);
  if (!existsSync(path)) return;
  const { passed, failed } = read(JSON.parse(readFileSync(path, 'utf8')));
  counts.passed += passed;
  counts.failed += failed;
}

await ensurePackages();
const types = (config) => [tool('tsc'), ['--noEmit', '-p', config]];
const units = join(root, '.cache', 'units.json');
const journeys = join(root, '.cache', 'journeys.json');

await Promise.all([
  step('lint', tool('biome'), ['ci', '--colors=off', '.']),
  step('rooms', tool('depcruise'), ['src', '--output-type', 'err']),
  step('types of the browser', ...types('tsconfig.json')),
  step('types of Android', ...types('tsconfig.android.json')),
  step('types of iOS', ...types('tsconfig.ios.json')),
]);
await step('units', tool('jest'), ['--ci', '--json', '--outputFile', units]);
if (existsSync(units)) count('units.json', (r) => ({ passed: r.numPassedTests, failed: r.numFailedTests }));

await step('phones: the bundles of Android and iOS', tool('expo'), [
  'export',
  '-p',
  'android',
  '-p',
  'ios',
  '--output-dir',
  join(root, '.cache', 'phones'),
]);
await step('prebuild: the native projects', process.execPath, ['scripts/prebuild.mjs']);

if (!chosen.length || chosen.includes('journeys')) {
  await ensurePreview();
  const env = {
    BROWSER_PATH: await ensureBrowser(),
    PREVIEW: preview,
    PLAYWRIGHT_JSON_OUTPUT_NAME: journeys,
  };
  await step('journeys', tool('playwright'), ['test', '-c', 'journeys', '--reporter=list,json'], { env });
  count('journeys.json', ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }));
}

if (failures.length) console.log(`Failed: ${failures.join(', ')}`);
console.log(`Tests: ${counts.passed} passed, ${counts.failed} failed`);
process.exit(failures.length ? 1 : 0);
