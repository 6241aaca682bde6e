import assert from 'node:assert/strict';
import { after, afterEach, before, beforeEach, type TestContext } from 'node:test';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { type Sandbox, startSandbox } from '../../sandbox';
import { type Fault, withQuery } from '../../sandbox/faults';
import { findBrowser } from '../../scripts/browser.mjs';
import { folderOf } from '../../scripts/build.mjs';
import { CRASHED } from '../../scripts/failures.mjs';
import { becomeOldest } from './oldestBrowser';
import { NOTIFICATIONS_ASKED, signIn, stored } from './session';
import { allDrawn, followRequests, PATIENCE, until } from './waiting';

export type Language = 'en' | 'ar';

export interface Visit {
  /** Signs this account in before the app starts. Without one the app starts as a guest. */
  as?: string;
  /** Without one the app asks for it, as it does at its first start. */
  language?: Language | null;
  /** The build for dealers at a desk, at their window's size. */
  desk?: boolean;
  path?: string;
  /** The device has not been asked about notifications yet: that question would cover every home screen. */
  isNewDevice?: boolean;
  context?: BrowserContextOptions;
  /** Runs before the app starts. */
  prepare?: (page: Page) => Promise<unknown>;
}

export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, unknown> | null;
  status: number;
}

/** METRO: the development server to take the app from, in place of the builds. */
const { METRO, SANDBOX_DELAY_MS } = process.env;

const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };
const DESK = { viewport: { width: 1440, height: 900 } };
/** Where the dealers are: four hours ahead of the back ends' clock. */
const PLACE = { timezoneId: 'Asia/Dubai' };
/** Whatever slides or bounces into its place keeps a journey waiting. */
const NO_MOTION = { reducedMotion: 'reduce' } as const;

/** Gives a test file the app in a browser with a back end of its own, put back to its first state before each test. */
export function useApp({ browserArgs = [] as string[] } = {}) {
  let sandbox: Sandbox;
  let browser: Browser;
  const pageErrors: string[] = [];
  let hasCrashed = false;
  const origin = () => `http://127.0.0.1:${sandbox.port}`;

  before(async () => {
    sandbox = await startSandbox({
      port: 0,
      webPort: 0,
      previewDir: folderOf('preview'),
      webDir: folderOf('web'),
      metro: METRO,
      // Without it answers take as long as with `npm start`.
      delayMs: SANDBOX_DELAY_MS ? Number(SANDBOX_DELAY_MS) : undefined,
      rivals: false,
    });
  });
  beforeEach(async () => {
    hasCrashed = false;
    // A browser that has crashed takes no other journey along.
    if (!browser?.isConnected())
      browser = await chromium.launch({ executablePath: findBrowser(), args: browserArgs });
    await control('reset');
  });
  afterEach(async hook => {
    // Its types do not know the error.
    const journey = hook as TestContext & { error?: unknown };
    if (journey.error) await tellWhatIsShown(journey);
    // Then it is run once more, unless the app itself had an error too.
    if ((hasCrashed || !browser.isConnected()) && !pageErrors.length) journey.diagnostic(CRASHED);
    // A route that is still fetching would fail the journey when its page closes.
    const pages = browser.contexts().flatMap(visit => visit.pages());
    await Promise.all(pages.map(page => page.unrouteAll({ behavior: 'ignoreErrors' })));
    await Promise.all(browser.contexts().map(visit => visit.close()));
    assert.deepEqual(pageErrors.splice(0), [], 'The page had uncaught errors');
  });
  after(async () => {
    await browser?.close();
    await sandbox?.close();
  });

  /** A failure on a machine that nobody can look at tells what was on the screen. */
  async function tellWhatIsShown(journey: TestContext) {
    for (const page of browser.contexts().flatMap(visit => visit.pages())) {
      const text = await page
        .locator('body')
        .innerText({ timeout: 2000 })
        .catch(() => 'a page that does not answer');
      journey.diagnostic(`On the screen: ${text.replace(/\s+/g, ' ').slice(0, 600)}`);
    }
  }

  async function control(name: string, body: object = {}) {
    const answer = await fetch(`${origin()}/sandbox/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`/sandbox/${name} answered ${answer.status}`);
  }

  /** What the back end was asked since the test began. `path` is the beginning of a path with its query. */
  async function requests(path = '/'): Promise<SeenRequest[]> {
    const seen = (await (await fetch(`${origin()}/sandbox/requests`)).json()) as SeenRequest[];
    return seen.filter(request =>
      withQuery(request.path, new URLSearchParams(request.query)).startsWith(path),
    );
  }

  /** Waits until the back end was asked so often. */
  const asked = (path: string, times = 1) => until(async () => (await requests(path)).length >= times);

  /** Keeps the answer to the next such request back until `meanwhile` is done. No machine is too slow for that. */
  async function whileUnanswered<Result>(fault: Fault, meanwhile: () => Promise<Result>) {
    const times = (await requests(fault.path)).length + 1;
    await control('faults', { ...fault, held: true });
    const result = await meanwhile();
    await asked(fault.path, times);
    await control('release');
    return result;
  }

  async function open({
    as,
    language = 'en',
    desk,
    path = '/',
    isNewDevice,
    context,
    prepare,
  }: Visit = {}): Promise<Page> {
    const keys: Record<string, string> = {};
    if (language) {
      keys[stored('@appLanguage')] = language;
      keys['layout-direction'] = language === 'ar' ? 'rtl' : 'ltr';
      // The auctions keep their language apart.
      keys.locale = JSON.stringify({ id: language, locale: language, direction: keys['layout-direction'] });
    }
    if (!isNewDevice) keys[NOTIFICATIONS_ASKED] = 'true';
    if (as) Object.assign(keys, await signIn(origin(), as));
    const visit = await browser.newContext({ ...(desk ? DESK : PHONE), ...NO_MOTION, ...PLACE, ...context });
    visit.on('page', tab => {
      tab.on('crash', () => (hasCrashed = true));
      followRequests(tab);
    });
    const page = await visit.newPage();
    page.setDefaultTimeout(PATIENCE);
    page.on('pageerror', error => pageErrors.push(error.stack ?? error.message));
    await becomeOldest(page);
    await page.addInitScript(values => {
      // Once: a reload finds what the app itself has stored since.
      if (localStorage.getItem('visited')) return;
      localStorage.setItem('visited', 'yes');
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
    }, keys);
    await prepare?.(page);
    await page.goto(`http://127.0.0.1:${desk ? sandbox.webPort : sandbox.port}${path}`);
    return page;
  }

  /** Puts another account in the place of the one that this page is signed in as. Quicker than a new page. */
  async function changeUser(page: Page, email: string) {
    const address = page.url();
    // The app must have ended: it may still be about to store what it has loaded for the former account.
    await page.goto(new URL('/sandbox/flags', address).href);
    await page.evaluate(
      ([session, kept]) => {
        const settings = kept.map(key => [key, localStorage.getItem(key)!] as const);
        localStorage.clear();
        for (const [key, value] of [...settings, ...Object.entries(session)])
          localStorage.setItem(key, value);
      },
      [
        await signIn(origin(), email),
        ['visited', 'layout-direction', 'locale', stored('@appLanguage'), NOTIFICATIONS_ASKED],
      ] as const,
    );
    await page.goto(address);
  }

  return { open, changeUser, control, requests, asked, whileUnanswered, origin };
}

export const byId = (page: Page, testID: string) => page.getByTestId(testID);

/** Passes over the screens that lie below the one in front. */
export const shown = (page: Page, testID: string) => byId(page, testID).filter({ visible: true });

/** Looks away from the app's window, and back. A browser without a screen leaves all its windows in sight, and tells nothing. */
export const leave = (page: Page) => page.evaluate(() => void window.dispatchEvent(new Event('blur')));
export const comeBack = (page: Page) =>
  page.evaluate(() => {
    document.dispatchEvent(new Event('visibilitychange'));
    window.dispatchEvent(new Event('focus'));
  });

/** Leaves the app and comes back so much later, by a clock that the journey has installed. */
export async function stayAway(page: Page, time: string) {
  // What is still on its way would fail in that time.
  await allDrawn(page);
  await leave(page);
  await page.clock.fastForward(time);
  await comeBack(page);
}
