import { existsSync, mkdirSync, rmdirSync } from 'node:fs';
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
const CLOSES_ITSELF = 'PromoCodeSuccessPage';

/** Tells the journeys, of which several run at once, that one of them has looked at a page: one look is enough. */
const markOf = (name: string) => join(test.info().project.outputDir, 'looked-at', name);
const isKnown = (name: string) => name === CLOSES_ITSELF || existsSync(markOf(name));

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
  if (!name || name === expected || isKnown(name)) return name;
  await app.waitForTimeout(ARRIVAL);
  return arrivedPage(app, name);
}

async function findFaults(app: Page, name: string) {
  if (isKnown(name) || !mkdirSync(markOf(name), { recursive: true })) return [];
  await app.evaluate(axe.source);
  const { violations } = await app.evaluate(
    ([values, rules]) =>
      (window as unknown as { axe: typeof axe }).axe.run({ runOnly: { type: 'tag', values }, rules }),
    [rules, leftOut] as const,
  );
  if ((await app.evaluate(frontPage)) !== name) {
    rmdirSync(markOf(name)); // it gave way meanwhile, and the faults are those of the next page on its way
    return [];
  }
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
    if (name) faults.push(...(await findFaults(app, name)));
    // Some pages lead to the next one by themselves, even now. That one keeps its mark.
    await app.evaluate((seen) => {
      const { dataset } = document.documentElement;
      if (dataset.newPage === seen) delete dataset.newPage;
    }, name);
  };
  await app.addLocatorHandler(app.locator('html[data-new-page]'), look, { noWaitAfter: true });
  return faults;
}
