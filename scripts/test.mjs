// Everything that must hold before a change lands: npm test. With names of steps, only those: npm test -- types journeys
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { ensureBrowser } from './browser.mjs';
import { ensurePackages, ensurePreview, preview, root, run, say, tool } from './tools.mjs';

const chosen = process.argv.slice(2);
const known = new Set();
const counts = { passed: 0, failed: 0 };
const failures = [];

/** Does one step and shows what it printed when it fails. `detail` tells steps of the same name apart. */
async function step(name, detail, work) {
  known.add(name);
  if (chosen.length && !chosen.includes(name)) return;
  const start = Date.now();
  const { ok, output } = await work().catch(({ message }) => ({ ok: false, output: message }));
  const title = `${name} ${detail}`.trim();
  say(`${ok ? 'ok    ' : 'FAILED'} ${title} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (ok) return;
  failures.push(title);
  console.log(output);
}

const cached = (name) => join(root, '.cache', name);
const checkTypes = (config) => () => run(tool('tsc'), ['--noEmit', '-p', config]);

/** Runs tests and adds up what they write into a file. */
async function count(file, read, command, args, env) {
  mkdirSync(cached(''), { recursive: true });
  rmSync(file, { force: true });
  const result = await run(command, args, { env });
  if (existsSync(file)) {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')));
    counts.passed += passed;
    counts.failed += failed;
  }
  return result;
}

function testUnits() {
  const file = cached('units.json');
  const read = (results) => ({ passed: results.numPassedTests, failed: results.numFailedTests });
  return count(file, read, tool('jest'), ['--ci', '--json', '--outputFile', file]);
}

async function testJourneys() {
  const browser = await ensureBrowser();
  await ensurePreview();
  const file = cached('journeys.json');
  const env = { BROWSER_PATH: browser, PREVIEW: preview, PLAYWRIGHT_JSON_OUTPUT_NAME: file };
  const read = ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected });
  return count(file, read, tool('playwright'), ['test', '-c', 'journeys', '--reporter=list,json'], env);
}

await ensurePackages();
await Promise.all([
  step('lint', '', () => run(tool('biome'), ['ci', '--colors=off', '.'])),
  step('rooms', '', () => run(tool('depcruise'), ['src', '--output-type', 'err'])),
  step('types', 'of the browser', checkTypes('tsconfig.json')),
  step('types', 'of Android', checkTypes('tsconfig.android.json')),
  step('types', 'of iOS', checkTypes('tsconfig.ios.json')),
]);
await step('units', '', testUnits);
await step('phones', '(the bundles of Android and iOS)', () =>
  run(tool('expo'), ['export', '-p', 'android', '-p', 'ios', '--output-dir', cached('phones')]),
);
await step('prebuild', '(the native projects)', () => run(process.execPath, ['scripts/prebuild.mjs']));
await step('journeys', '', testJourneys);

const unknown = chosen.filter((name) => !known.has(name));
if (unknown.length) console.log(`No such step: ${unknown.join(', ')}. There are ${[...known].join(', ')}.`);
if (failures.length) console.log(`Failed: ${failures.join(', ')}`);
console.log(`Tests: ${counts.passed} passed, ${counts.failed} failed`);
process.exit(failures.length || unknown.length ? 1 : 0);
