import { test as base, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox/server';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Each journey has a sandbox of its own, and fails when the app sent a request that no operation should send. */
export const test = base.extend<{ sandbox: Sandbox; app: Page }>({
  // biome-ignore lint/correctness/noEmptyPattern: the fixture needs no other
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ preview: process.env.PREVIEW });
    await use(sandbox);
    const errors = await (await fetch(`${sandbox.url}/sandbox/api/log?errors=true`)).json();
    await sandbox.close();
    if (errors.length) throw new Error(`Requests that should not be sent: ${JSON.stringify(errors)}`);
  },
  /** The app, just opened. */
  app: async ({ page, sandbox }, use) => {
    await page.goto(`${sandbox.url}/app/`);
    await use(page);
  },
});

export { expect } from '@playwright/test';
