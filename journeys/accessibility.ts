import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Page, test } from '@playwright/test';
import axe from 'axe-core';

/** The rules of WCAG 2.2, levels A and AA. */
const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
/** The colours are given, and so are their contrasts. */
const leftOut = { 'color-contrast': { enabled: false } };

/** So long a page needs to slide in. */
const ARRIVAL = 700;

/** This page closes itself before a look at it is over. */
const known = new Set(['PromoCodeSuccessPage']);

/** One look at a page is enough, whichever journey comes to it first. Journeys that run at once share a folder of names. */
function isNew(name: string) {
  if (known.has(name)) return false;
  known.add(name);
  const { outputDir } = test.info().project;
  return mkdirSync(join(outputDir, 'looked-at', name), { recursive: true }) !== undefined;
}

/** The page in front: the innermost that is not out of reach. */
const frontPage = () =>
  [...document.querySelectorAll<HTMLElement>('[data-page]')].filter((page) => !page.closest('[inert]')).at(-1)?.dataset
    .page ?? '';

/** Runs in the page before its own code: marks the document whenever another page has come to the front. */
const markNewPages = `(() => {
  let name = '';
  const front = ${frontPage};
  new MutationObserver(() => {
    if (front() === name) return;
    name = front();
    if (name) document.documentElement.dataset.newPage = name;
  }).observe(document, { childList: true, subtree: true, attributeFilter: ['inert'] });
})()`;

/** The page in front once it has slid in. Another one may open meanwhile, which then has its own way to go. */
async function arrivedPage(app: Page, expected = ''): Promise<string> {
  const name = await app.evaluate(frontPage);
  if (!name || name === expected || known.has(name)) return name;
  await app.waitForTimeout(ARRIVAL);
  return arrivedPage(app, name);
}

async function findFaults(app: Page, name: string) {
  await app.evaluate(axe.source);
  const { violations } = await app.evaluate(
    ([values, rules]) =>
      (window as unknown as { axe: typeof axe }).axe.run({ runOnly: { type: 'tag', values }, rules }),
    [rules, leftOut] as const,
  );
  return violations.map(({ id, help, nodes }) => {
    const places = nodes.map(({ html }) => `    ${html.slice(0, 200)}`);
    return [`${name}: ${help} (${id}, ${nodes.length})`, ...places].join('\n');
  });
}

/**
 * Looks at every page that a journey comes to, before the journey does or expects anything there. Returns the faults,
 * to which each page adds its own.
 */
export async function followAccessibility(app: Page) {
  const faults: string[] = [];
  await app.addInitScript(markNewPages);
  const look = async () => {
    const name = await arrivedPage(app);
    if (name && isNew(name)) faults.push(...(await findFaults(app, name)));
    // Some pages lead to the next one by themselves, even now. That one keeps its mark.
    await app.evaluate((seen) => {
      const { dataset } = document.documentElement;
      if (dataset.newPage === seen) delete dataset.newPage;
    }, name);
  };
  await app.addLocatorHandler(app.locator('html[data-new-page]'), look, { noWaitAfter: true });
  return faults;
}
