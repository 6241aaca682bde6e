import type { Browser, Page } from 'playwright-core';
import { NOTIFICATIONS_ASKED, signIn, stored } from '../e2e/support/session';
import { startSandbox, type Sandbox } from '../sandbox';
import { build } from '../scripts/build.mjs';

export const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };

export const addressOf = (sandbox: Sandbox) => `http://127.0.0.1:${sandbox.port}`;

/** Serves a build, with a back end of its own, for as long as the work takes. */
export async function withBuild<Result>(
  name: 'preview' | 'shell' | 'kitRows',
  work: (sandbox: Sandbox) => Promise<Result>,
) {
  const sandbox = await startSandbox({
    port: 0,
    webPort: 0,
    previewDir: await build(name),
    delayMs: 0,
    rivals: false,
  });
  return work(sandbox).finally(() => sandbox.close());
}

/** A dealer's phone that has not opened the app yet, for as long as the work takes. */
export async function withPage<Result>(
  browser: Browser,
  sandbox: Sandbox,
  work: (page: Page) => Promise<Result>,
) {
  const session = await signIn(addressOf(sandbox), 'dealer@sandbox.example');
  const context = await browser.newContext({ ...PHONE, baseURL: addressOf(sandbox) });
  // The compiler names functions through a helper of its own, which the page lacks.
  await context.addInitScript('globalThis.__name = named => named');
  await context.addInitScript(keys => Object.assign(localStorage, keys), {
    ...session,
    [NOTIFICATIONS_ASKED]: 'true',
    [stored('@appLanguage')]: 'en',
  });
  return work(await context.newPage()).finally(() => context.close());
}
