// How fast the app is, beside an empty page of the same framework, on a processor slowed down fourfold: npm run bench
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ensureBrowser } from './browser.mjs';
import { ensurePackages, ensurePreview, Problem, root, run, say, tool } from './tools.mjs';

const SLOWDOWN = 4;
const STARTS = 15;
const ROUNDS = 20;
/** Rows of the home page. Each opens a page. */
const rows = [
  'Dev menu',
  'FAQPage',
  'ESIMInfoPage',
  'BraintreePage',
  'ChangePasswordStack',
  'ChangePaymentMethodStack',
  'SetPINCodeStack',
  'UpdateEmailStack',
  'PromoCodeStack',
];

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
  const { ok, output } = await run(tool('expo'), ['export', '-p', 'web'], { cwd: folder });
  if (!ok) throw new Problem(`The empty page could not be built:\n${output}`);
  return join(folder, 'dist');
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Runs in the page before its own code: notes when the first button can be seen. */
function noteFirstButton() {
  // The app holds some results back for a moment on purpose. That is not what is measured.
  const { setTimeout } = globalThis;
  const isPause = (delay) => delay > 250 && delay < 1000;
  globalThis.setTimeout = (work, delay, ...more) => setTimeout(work, isPause(delay) ? 0 : delay, ...more);

  const look = () => {
    if (!document.querySelector('[role="button"]')) return;
    observer.disconnect();
    requestAnimationFrame(() => console.debug('First button', performance.now()));
  };
  const observer = new MutationObserver(look);
  observer.observe(document, { childList: true, subtree: true });
}

/** A page on a phone of its own. */
async function prepareToOpen(browser, prepare, kept = {}) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send('Performance.enable');
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(prepare, kept);
  const measure = async (name) => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === name).value;
  };
  return { context, page, tools, measure };
}

async function measureStart(browser, address) {
  const { context, page } = await prepareToOpen(browser, noteFirstButton);
  // The page reports it by itself: asking it meanwhile would hold it up.
  const report = page.waitForEvent('console', (message) => message.text().startsWith('First button'));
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

/** Some pages lead to another one before they lead home. */
async function goHome(page) {
  do {
    await page.evaluate(() => history.back());
    await page.waitForTimeout(500);
  } while (!(await page.getByRole('button', { name: rows[0], exact: true }).count()));
}

/** Walks through the same pages again and again, as a customer who is signed in. */
async function measureRounds(browser, { url, world }) {
  // Without an active service no page asks for a code.
  const { token, refreshToken } = world.signIn(world.findByEmail('nina@demo.example'));
  const kept = { halmAuthToken: token, halmRefreshToken: refreshToken };
  const remember = (entries) => Object.assign(sessionStorage, entries);
  const { context, page, tools, measure } = await prepareToOpen(browser, remember, kept);
  await page.goto(`${url}/app/`);
  const taps = [];
  let memoryAtFirst = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const name of rows) {
      const row = await page.getByRole('button', { name, exact: true }).elementHandle();
      const before = await measure('TaskDuration');
      await row.evaluate((element) => {
        element.click();
        return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      });
      taps.push(((await measure('TaskDuration')) - before) * 1000);
      await page.waitForTimeout(600);
      await goHome(page);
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
const starts = { app: [], empty: [] };
for (let i = 0; i < STARTS; i += 1) {
  for (const name of ['empty', 'app']) starts[name].push(await measureStart(browser, `${sandboxes[name].url}/app/`));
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
    aim: 'at most 2.5 times',
    is: `${(start('app') / start('empty')).toFixed(1)} times`,
  },
  'Script loaded': { app: kilobytes(starts.app[0].bytes), 'empty page': kilobytes(starts.empty[0].bytes) },
  'Work from a tap to the next page': { app: milliseconds(median(taps)), aim: '100 ms' },
  'The same when a page first opens': { app: milliseconds(median(taps.slice(0, rows.length))) },
  [`Memory after ${ROUNDS} rounds`]: {
    app: kilobytes(memory),
    aim: 'growth below 10 %',
    is: `${growth.toFixed(1)} %`,
  },
});
process.exit(0);
