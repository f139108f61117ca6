// How fast the app is, beside an empty page of the same framework, on a processor slowed down fourfold: npm run bench
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ensureBrowser } from './browser.mjs';
import { ensurePackages, ensurePreview, Problem, root, run, say, tool } from './tools.mjs';

const SLOWDOWN = 4;
const STARTS = 15;
const ROUNDS = 20;
/** How long a reply takes on a slow connection, in milliseconds. */
const SLOW_REPLY = 300;
/** From tab to tab, and back to the first. */
const tabs = ['Service', 'Impact', 'Settings', 'Home'];
/** Rows of the settings tab. Each opens a page that asks for no security code. */
const rows = ['Refer a friend to tarvel', 'Replace or swap your SIM', 'Apply a promo code', 'Dev menu'];

const emptyPage = {
  'package.json': '{ "name": "empty-page", "version": "1.0.0", "main": "index.js" }',
  'app.json': '{ "expo": { "name": "empty", "slug": "empty", "experiments": { "baseUrl": "/app" } } }',
  'metro.config.js': `const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [require('node:path').join(__dirname, '../../node_modules')];
module.exports = config;`,
  'index.js': `import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';
registerRootComponent(() => createElement(Text, { role: 'button' }, 'Next'));`,
};

async function buildEmptyPage() {
  const folder = join(root, '.cache', 'empty-page');
  mkdirSync(folder, { recursive: true });
  for (const [name, text] of Object.entries(emptyPage)) writeFileSync(join(folder, name), text);
  const env = { EXPO_UNSTABLE_LIVE_BINDINGS: '0' }; // as the preview
  const { ok, output } = await run(tool('expo'), ['export', '-p', 'web'], { cwd: folder, env });
  if (!ok) throw new Problem(`The empty page could not be built:\n${output}`);
  return join(folder, 'dist');
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Runs in the page before its own code: notes when something can be seen, as far as it has this text. */
function noteFirst({ sight, text = '', kept = {} }) {
  Object.assign(sessionStorage, kept);
  // The app holds some results back for a moment on purpose. That is not what is measured.
  const { setTimeout } = globalThis;
  const isPause = (delay) => delay > 250 && delay <= 1200;
  globalThis.setTimeout = (work, delay, ...more) => setTimeout(work, isPause(delay) ? 0 : delay, ...more);

  const look = () => {
    if (!document.querySelector(sight)?.textContent.includes(text)) return;
    observer.disconnect();
    requestAnimationFrame(() => console.debug('First sight', performance.now()));
  };
  const observer = new MutationObserver(look);
  observer.observe(document, { childList: true, subtree: true, characterData: true });
}

/** A page on a phone of its own. */
async function prepareToOpen(browser, prepare, argument) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send('Performance.enable');
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(prepare, argument);
  const measure = async (name) => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === name).value;
  };
  return { context, page, tools, measure };
}

async function measureStart(browser, address, first) {
  const { context, page } = await prepareToOpen(browser, noteFirst, first);
  // The page reports it by itself: asking it meanwhile would hold it up.
  const report = page.waitForEvent('console', (message) => message.text().startsWith('First sight'));
  await page.goto(address, { waitUntil: 'commit' });
  const start = await (await report).args()[1].jsonValue();
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ initiatorType }) => initiatorType === 'script')
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await context.close();
  return { start, bytes };
}

/** What the app holds, in bytes, without the machine code that the browser makes of whatever runs often. */
async function heldMemory(tools) {
  const chunks = [];
  const take = ({ chunk }) => chunks.push(chunk);
  tools.on('HeapProfiler.addHeapSnapshotChunk', take);
  await tools.send('HeapProfiler.takeHeapSnapshot');
  tools.off('HeapProfiler.addHeapSnapshotChunk', take);
  const { snapshot, nodes } = JSON.parse(chunks.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = ['type', 'self_size'].map((name) => fields.indexOf(name));
  const code = types[type].indexOf('code');
  let sum = 0;
  for (let i = 0; i < nodes.length; i += fields.length) if (nodes[i + type] !== code) sum += nodes[i + size];
  return sum;
}

/** What a phone keeps of a customer who has signed in on it. */
function signIn({ world }, name) {
  const { token, refreshToken } = world.signIn(world.findByEmail(`${name}@demo.example`));
  return { halmAuthToken: token, halmRefreshToken: refreshToken };
}

/** Walks through the same tabs and pages again and again, as a customer with a service in use. */
async function measureRounds(browser, sandbox) {
  const remember = (entries) => Object.assign(sessionStorage, entries);
  const { context, page, tools, measure } = await prepareToOpen(browser, remember, signIn(sandbox, 'ada'));
  await page.goto(`${sandbox.url}/app/`);
  const taps = { tabs: [], pages: [] };

  async function tap(kind, control) {
    await control.click({ trial: true }); // nothing lies over it any more
    const element = await control.elementHandle();
    const before = await measure('TaskDuration');
    await element.evaluate((target) => {
      target.click();
      return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    });
    taps[kind].push(((await measure('TaskDuration')) - before) * 1000);
    await page.waitForTimeout(600);
  }
  async function openPages() {
    for (const name of rows) {
      await tap('pages', page.getByTestId('settings').getByRole('button', { name, exact: true }));
      await page.evaluate(() => history.back());
      await page.waitForTimeout(500);
    }
  }

  let memoryAtFirst = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const name of tabs) {
      await tap('tabs', page.getByRole('tab', { name }));
      if (name === 'Settings') await openPages();
    }
    if (!round) memoryAtFirst = await heldMemory(tools);
  }
  const memory = await heldMemory(tools);
  await context.close();
  return { taps, memory, growth: (memory / memoryAtFirst - 1) * 100 };
}

await ensurePackages();
const executablePath = await ensureBrowser();
const preview = await ensurePreview();
say('Building an empty page …');
const empty = await buildEmptyPage();

const { chromium } = await import('@playwright/test');
const { require } = await import('tsx/cjs/api');
const { startSandbox } = require('../sandbox/server.ts', import.meta.url);
const sandboxes = { app: await startSandbox({ preview }), empty: await startSandbox({ preview: empty }) };
const browser = await chromium.launch({ executablePath });

say('Measuring the start …');
const starts = { app: [], empty: [], home: [], slowHome: [] };
const button = { sight: '[role="button"]:not([aria-hidden="true"] *)' };
for (let i = 0; i < STARTS; i += 1) {
  const address = `${sandboxes.app.url}/app/`;
  starts.empty.push(await measureStart(browser, `${sandboxes.empty.url}/app/`, button));
  starts.app.push(await measureStart(browser, address, button));
  const plan = () => ({ sight: '[data-testid="plan-card"]', text: 'Available', kept: signIn(sandboxes.app, 'ada') });
  starts.home.push(await measureStart(browser, address, plan()));
  sandboxes.app.world.switches.delay = SLOW_REPLY;
  starts.slowHome.push(await measureStart(browser, address, plan()));
  sandboxes.app.world.switches.delay = 0;
}
say('Walking through the app (three minutes) …');
const { taps, memory, growth } = await measureRounds(browser, sandboxes.app);

await browser.close();
for (const sandbox of Object.values(sandboxes)) await sandbox.close();

const start = (name) => median(starts[name].map((one) => one.start));
const kilobytes = (bytes) => `${Math.round(bytes / 1024)} KB`;
const milliseconds = (time) => `${Math.round(time)} ms`;
console.table({
  'Until the first button': {
    app: milliseconds(start('app')),
    'empty page': milliseconds(start('empty')),
    aim: 'at most 3 times',
    is: `${(start('app') / start('empty')).toFixed(1)} times`,
  },
  'Until a customer sees the data left': { app: milliseconds(start('home')) },
  [`The same with replies of ${SLOW_REPLY} ms`]: {
    app: milliseconds(start('slowHome')),
    aim: 'at most 5.5 replies longer',
    is: `${((start('slowHome') - start('home')) / SLOW_REPLY).toFixed(1)} replies`,
  },
  'Script loaded': { app: kilobytes(starts.app[0].bytes), 'empty page': kilobytes(starts.empty[0].bytes) },
  'Work from a tap to the next tab': { app: milliseconds(median(taps.tabs)), aim: '100 ms' },
  'Work from a tap to the next page': { app: milliseconds(median(taps.pages)), aim: '100 ms' },
  'The same when a page first opens': { app: milliseconds(median(taps.pages.slice(0, rows.length))) },
  [`Memory after ${ROUNDS} rounds`]: {
    app: kilobytes(memory),
    aim: 'growth below 10 %',
    is: `${growth.toFixed(1)} %`,
  },
});
process.exit(0);
