// Draws the app's icon and launch picture into assets/ from the logo glyph. Run it after a change to either.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { ensureBrowser } from './browser.mjs';
import { root } from './tools.mjs';

const { logo } = JSON.parse(readFileSync(join(root, 'src/ui/icons/glyphs.json'), 'utf8'));

const mark = (size) => {
  const start = (1024 - size) / 2;
  return `<path transform="translate(${start} ${start}) scale(${size / 24})" d="${logo}" fill="#121252"/>`;
};
const hill =
  '<path d="M0 0h1024v1024H0z" fill="#FFAA98"/><path d="M0 858C300 950 720 916 1024 716V1024H0z" fill="#FEEBE7"/>';

/** File, its width in pixels, and what is drawn on a field of 1024 by 1024. */
const pictures = [
  ['icon', 1024, hill + mark(580)],
  // Android cuts its icons out of the middle two thirds, and puts the colour behind them.
  ['adaptive-icon', 1024, mark(430)],
  ['splash', 440, mark(1090)],
  ['favicon', 64, mark(1090)],
];

const browser = await chromium.launch({ executablePath: await ensureBrowser(), args: ['--no-sandbox'] });
const page = await browser.newPage();
for (const [name, size, drawing] of pictures) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<body style="margin:0"><svg style="display:block" width="${size}" viewBox="0 0 1024 1024">${drawing}</svg>`,
  );
  await page.screenshot({ path: join(root, 'assets', `${name}.png`), omitBackground: true });
}
await browser.close();
