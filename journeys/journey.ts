import { test as base, expect, type Page } from '@playwright/test';
import { customerOf } from '../sandbox/people/happen';
import { startSandbox } from '../sandbox/server';
import type { Customer } from '../sandbox/world/Customer';
import { followAccessibility } from './accessibility';

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

type Start = {
  /** First name of a demo customer who signed in on this phone before. */
  signedInAs?: string;
  /** What else the phone keeps, such as when the app was last left. */
  kept?: Record<string, string>;
  /** Whether the app may still offer notifications, which would cover its pages after a while. */
  isOfferedPush?: boolean;
  /** Parameters of the link that opens the app. */
  link?: Record<string, string>;
};

/** Each journey has a sandbox of its own, and fails when the app sent a request that no operation should send. */
export const test = base.extend<{ sandbox: Sandbox; start(how?: Start): Promise<Page>; app: Page }>({
  // biome-ignore lint/correctness/noEmptyPattern: the fixture needs no other
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ preview: process.env.PREVIEW });
    await use(sandbox);
    const errors = await (await fetch(`${sandbox.url}/sandbox/api/log?errors=true`)).json();
    await sandbox.close();
    if (errors.length) throw new Error(`Requests that should not be sent: ${JSON.stringify(errors)}`);
  },
  /** Opens the app on a phone that may know the customer already. */
  start: async ({ page, sandbox }, use) => {
    const faults = await followAccessibility(page);
    await use(async ({ signedInAs, kept = {}, link = {}, isOfferedPush = false } = {}) => {
      if (!isOfferedPush) for (const one of sandbox.world.customers) one.preferences.hasSeenPushPermission = true;
      const customer = signedInAs && customerOf(sandbox, signedInAs);
      const tokens = customer ? sandbox.world.signIn(customer) : undefined;
      const entries = {
        ...kept,
        ...(tokens && { halmAuthToken: tokens.token, halmRefreshToken: tokens.refreshToken }),
      };
      await page.addInitScript((all) => {
        if (!sessionStorage.length) Object.assign(sessionStorage, all);
      }, entries);
      await page.goto(`${sandbox.url}/app/?${new URLSearchParams(link)}`);
      return page;
    });
    if (faults.length) throw new Error(`Not everybody can use these pages:\n${faults.join('\n')}`);
  },
  /** The app, just opened by somebody new. */
  app: async ({ start }, use) => use(await start()),
});

/** The controls of this name that can be seen: pages beneath hide theirs. */
export const button = (app: Page, name: string | RegExp) =>
  app.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Presses the newest control of this name, also while pages beneath still show theirs. */
export const tap = (app: Page, name: string | RegExp) => app.getByRole('button', { name, exact: true }).last().click();

/** Presses the phone's back button as soon as a person could: when the app has drawn what the last press led to. */
export async function pressBack(app: Page) {
  await app.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  await app.goBack();
}

/** With e-mail address and password. All demo customers have the same. */
export async function logIn(page: Page, email: string, password = 'Demo1234') {
  const form = page.getByTestId('login').last(); // another one may lie beneath the PIN page
  await form.getByLabel('Email address', { exact: true }).fill(email);
  await form.getByLabel('Password', { exact: true }).fill(password);
  await button(page, 'Log in').click();
}

/** Lets the app take the customer for one who has just given a security code. */
export function hasCode(customer: Customer) {
  customer.otpExpiry = new Date(Date.now() + 900_000).toISOString();
  return customer;
}

/**
 * Lets the app give up on the one request that gets no answer in time. Its clock must be installed: that moves on, as soon
 * as nothing else is under way that would run out of time with it.
 */
export async function giveUp(app: Page, { world }: Sandbox) {
  await expect(async () => {
    const waiting = (await app.requests()).filter((request) => !request.existingResponse() && !request.failure());
    expect([world.mishap, waiting.length]).toEqual([null, 1]);
  }).toPass();
  await app.clock.fastForward(10_000);
}

/** Holds the answer to the next request to this path until the function that it returns is called. */
export async function holdAnswer(app: Page, path: string) {
  let answer = () => {};
  const isDue = new Promise<void>((resolve) => {
    answer = resolve;
  });
  let isFirst = true; // with `times`, Playwright would let the answer go as soon as the test's other routes have ended
  await app.route(`**/${path}`, async (route) => {
    if (!isFirst) return route.fallback();
    isFirst = false;
    const response = await route.fetch();
    await isDue;
    await route.fulfill({ response });
  });
  return answer;
}

/** How often a request has come to the back end, which may be after the app has given up. */
export const asked = (log: { request: string }[], request: string) =>
  log.filter((entry) => entry.request === request).length;

/** Opens a link while the app runs. */
export const follow = (app: Page, link?: Record<string, string>) =>
  app.evaluate(
    (query) => window.postMessage({ openLink: `${location.origin}/app/?${query}` }),
    String(new URLSearchParams(link)),
  );

/** There for everybody who is signed in, whatever lies over it. */
export const home = (app: Page) => app.getByTestId('tabbar');

export const openTab = (app: Page, name: 'Home' | 'Service' | 'Impact' | 'Settings') =>
  home(app).getByRole('tab', { name }).click();

export async function openSetting(app: Page, name: string) {
  await openTab(app, 'Settings');
  await button(app, name).click();
}

/** Whoever comes back to the home sees what has happened. */
export async function comeBack(app: Page) {
  await openTab(app, 'Settings');
  await openTab(app, 'Home');
}

export const openDevMenu = (app: Page) => openSetting(app, 'Dev menu');

export { customerOf, happen } from '../sandbox/people/happen';
export { expect };

/** Turns the app's clock on, or back. */
export const turnClock = (page: Page, minutes: number) =>
  page.evaluate((time) => {
    const { now } = Date;
    Date.now = () => now() + time;
  }, minutes * 60_000);

/** Puts the app into the background and brings it back some minutes later by its clock, `between` happening meanwhile. */
export async function leaveAndReturn(page: Page, between: () => unknown = () => {}) {
  const turn = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => visibilityState });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await turn('hidden');
  await turnClock(page, 5);
  await between();
  await turn('visible');
}

/** The same, a day later. */
export async function awayForADay(page: Page) {
  await turnClock(page, -25 * 60);
  await leaveAndReturn(page, () => turnClock(page, 25 * 60));
}
