/*
 * Tests the choice of a plan up to the first question of the order, coming either from the welcome
 * page or from a link. The price in the footer is the main witness: it has to follow each add-on
 * and code before Next is pressed.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';

/**
 * The inner data travels as JSON text inside the link, so it is turned into a string here.
 */
const link = (data: object) => ({
  tarvel_app_screen_name: 'BuyPlanSummaryPage',
  tarvel_app_custom_data: JSON.stringify(data),
});
const press = (app: Page, name: string) => app.getByRole('button', { name, exact: true }).click();
const footer = (app: Page) => app.getByTestId('buy-plan-summary-footer');
const next = (app: Page) => footer(app).getByRole('button', { name: 'Next' });

test('from the welcome page to a priced plan', async ({ app }) => {
  await press(app, 'Get a tarvel SIM');
  await press(app, 'Get started');
  await expect(app.getByText('Start today')).toBeVisible();
  await press(app, 'Back');
  await press(app, 'Get started');
  await app.getByTestId('plan-1-choose').click();

  await expect(footer(app)).toContainText('$40 / mth');
  await app.getByTestId('add-on-10-add-button').click();
  await press(app, 'Add to my plan');
  // $40 for the plan and $5 for the calls; removing them has to bring back $40.
  await expect(footer(app)).toContainText('$45 / mth');
  await app.getByRole('button', { name: 'Remove Unlimited Int’l calls & text' }).click();
  await expect(footer(app)).toContainText('$40 / mth');
  await app.getByText('Send me a tarvel SIM card').click();
  await expect(app.getByTestId('buy-plan-summary')).toContainText('Physical SIM');
  await next(app).click();

  await expect(app.getByText('Your email address')).toBeVisible();
  await app.getByTestId('buy-summary-header').click();
  await expect(app.getByTestId('buy-summary-header')).toHaveAttribute('aria-expanded', 'true');
  await expect(app.getByTestId('buy-summary-details')).toContainText('Express delivery');
  await press(app, 'Close the summary');
  // Closing the summary must put the focus in the field, ready for typing.
  await expect(app.getByLabel('Email address', { exact: true })).toBeFocused();
});

test('a link brings its plan and its code', async ({ start }) => {
  const app = await start({ link: link({ planId: 2, code: 'WELCOME10' }) });
  await expect(footer(app)).toContainText('$54.90 today');
  await press(app, 'Back');
  await expect(app.getByRole('button', { name: 'Get a tarvel SIM' })).toBeVisible();
});

test('a link to a plan that is no longer sold leads to the others, with its code', async ({ start }) => {
  // No plan has the id 99, so the list opens instead. The code must survive that detour: $15 is
  // the price after its $10 are taken off.
  const app = await start({ link: link({ planId: 99, code: 'WELCOME10' }) });
  await app.getByTestId('plan-3-choose').click();
  await expect(footer(app)).toContainText('$15 today');
});
