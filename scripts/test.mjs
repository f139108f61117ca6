// Everything that must hold before a change lands: npm test. With names of steps, only those: npm test -- types journeys
// Other names choose files of the tests or journeys: npm test -- units takeTyped
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './browser.mjs';
import { ensurePackages, ensurePreview, Problem, root, run, samples, say, tool } from './tools.mjs';

const steps = ['journeys', 'lint', 'rooms', 'names', 'types', 'units', 'phones', 'prebuild'];
const chosen = process.argv.slice(2);
const files = chosen.filter((name) => !steps.includes(name));
if (files.length && !chosen.includes('units') && !chosen.includes('journeys')) {
  throw new Problem(`No such step: ${files.join(', ')}. There are ${steps.join(', ')}.`);
}

const counts = { passed: 0, failed: 0 };
const failures = [];

/** Does one step and shows what it printed when it fails. `detail` tells steps of the same name apart. */
async function step(name, detail, work) {
  if (chosen.length && !chosen.includes(name)) return;
  const start = Date.now();
  const { ok, output } = await work().catch(({ message }) => ({ ok: false, output: message }));
  const title = `${name} ${detail}`.trim();
  say(`${ok ? 'ok    ' : 'FAILED'} ${title} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (ok) return;
  failures.push(title);
  console.log(output);
}

/** Several people may test at once, so each run writes into a folder of its own. It stays when a step has failed. */
const folder = mkdtempSync(join(tmpdir(), 'tarvel-test-'));
const own = (name) => join(folder, name);
const checkTypes = (config) => () => run(tool('tsc'), ['--noEmit', '-p', config]);

/** The chosen files as patterns, which must not match where the project itself lies. */
const within = (folders) => files.map((name) => `(?=${folders}/).*${name}`);

/** Runs tests and adds up what they write into a file. */
async function count(file, read, command, args, env) {
  const result = await run(command, args, { env });
  if (/^(Error: )?No tests found/m.test(result.output)) result.output = `No such file: ${files.join(', ')}`;
  if (existsSync(file)) {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')));
    counts.passed += passed;
    counts.failed += failed;
  }
  return result;
}

/** Macs take names in any case, and imports leave endings out: there "planCard.ts" would come in place of "PlanCard.tsx". */
async function compareNames() {
  const paths = ['assets', 'journeys', 'modules', 'plugins', 'sandbox', 'scripts', 'src'].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true }).map((path) => join(folder, path).replace(/\.[^/]*$/, '')),
  );
  const names = [...new Set(paths)];
  const inSmall = names.map((name) => name.toLowerCase());
  const alike = names.filter((_, i) => inSmall.indexOf(inSmall[i]) !== inSmall.lastIndexOf(inSmall[i]));
  return { ok: !alike.length, output: `These names differ by case alone:\n${alike.join('\n')}` };
}

async function testUnits() {
  const signs = root.match(/[()[\]!]/g);
  if (signs) throw new Problem(`Jest can't work in a folder with ${signs.join(' ')} in its path: rename it.`);
  const file = own('units.json');
  const read = (results) => ({ passed: results.numPassedTests, failed: results.numFailedTests });
  return count(file, read, tool('jest'), ['--ci', '--json', '--outputFile', file, ...within('(src|sandbox|scripts)')]);
}

async function testJourneys() {
  const browser = await ensureBrowser();
  const preview = await ensurePreview();
  const file = own('journeys.json');
  const env = { BROWSER_PATH: browser, PREVIEW: preview, PLAYWRIGHT_JSON_OUTPUT_NAME: file };
  const read = ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected });
  const args = ['test', '-c', 'journeys', '--reporter=list,json', '--output', own('journeys'), ...within('journeys')];
  return count(file, read, tool('playwright'), args, env);
}

/** What needs no browser. The journeys mostly wait, so that this finds room beside them. */
async function checkTheRest() {
  await Promise.all([
    step('lint', '', () => run(tool('biome'), ['ci', '--colors=off', '.'])),
    step('rooms', '', () => run(tool('depcruise'), ['src', '--output-type', 'err'])),
    step('names', '', compareNames),
    step('types', 'of the browser', checkTypes('tsconfig.json')),
    step('types', 'of Android', checkTypes('tsconfig.android.json')),
    step('types', 'of iOS', checkTypes('tsconfig.ios.json')),
  ]);
  await step('units', '', testUnits);
  await step('phones', '(the bundles of Android and iOS)', () =>
    run(tool('expo'), ['export', '-p', 'android', '-p', 'ios', '--output-dir', own('phones')], { env: samples() }),
  );
  await step('prebuild', '(the native projects)', () => run(process.execPath, ['scripts/prebuild.mjs']));
}

await ensurePackages();
await Promise.all([step('journeys', '', testJourneys), checkTheRest()]);

if (failures.length) console.log(`Failed: ${failures.join(', ')}`);
else rmSync(folder, { recursive: true, force: true });
console.log(`Tests: ${counts.passed} passed, ${counts.failed} failed`);
process.exit(failures.length ? 1 : 0);
