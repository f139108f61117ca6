import type { Page } from '@playwright/test';
import { customerOf, expect, follow, home, type Sandbox } from './journey';

/** The link to a page. */
export const open = (page: string) => ({ tarvel_app_screen_name: page });

/** What renews, in the order of the names. */
export const renewing = (sandbox: Sandbox, name: string) =>
  customerOf(sandbox, name)
    .schedule!.items.map(({ product }) => product.name)
    .sort();

/** Opens a page with what has happened meanwhile: the app reads the service when it starts. */
export async function lookAgain(app: Page, page: string) {
  await app.reload();
  await expect(home(app)).toBeVisible();
  await follow(app, open(page));
}

/** Runs a part of a journey, and gives what the customer has paid in it, the last payment first. */
export async function paidDuring(sandbox: Sandbox, name: string, part: () => Promise<void>) {
  const before = customerOf(sandbox, name).payments.length;
  await part();
  const { payments } = customerOf(sandbox, name);
  return payments.slice(0, payments.length - before).map(({ totalPrice }) => totalPrice);
}

/** How many sales the operator has heard of. */
export const salesReported = ({ world }: Sandbox) =>
  world.reports.filter((report) => JSON.stringify(report).includes('["purchase",')).length;

/** The next request to this path is carried out, and the app never hears of it. */
export const loseAnswer = (app: Page, path: string) =>
  app.route(
    `**/${path}`,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** Ticks the consent, unless it is still ticked from a try before. */
export async function consent(app: Page) {
  const box = app.getByTestId('purchase-consent').last();
  if ((await box.getAttribute('aria-checked')) !== 'true') await box.click({ position: { x: 8, y: 20 } });
}
