import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser, type Page } from 'playwright-core';
import { signIn, stored } from '../e2e/support/session';
import { startSandbox, type Sandbox } from '../sandbox';
import { findBrowser } from '../scripts/browser.mjs';
import { build } from '../scripts/build.mjs';

const ROUNDS = 16;
const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };
const FRAME = 1000 / 60;

declare global {
  interface Window {
    /** When the first listing card was on screen, in milliseconds since the navigation. */
    cardTime?: number;
  }
}

interface Figure {
  name: string;
  ours: number;
  reference: number;
  /** The greatest share of the reference that still passes. */
  limit: number;
  unit: string;
}

const sorted = (values: number[]) => [...values].sort((a, b) => a - b);
const median = (values: number[]) => sorted(values)[values.length >> 1]!;
/** What the quickest quarter stays under: other work on the machine only ever adds. */
const undisturbed = (values: number[]) => sorted(values)[values.length >> 2]!;

/** 1,000 rows of kit box and text against the same drawn with plain views. */
async function measureKitRows(browser: Browser): Promise<Figure> {
  const sandbox = await serve(await build('kitRows'));
  const page = await browser.newPage(PHONE);
  await page.goto(addressOf(sandbox));
  const { kit, plain } = await page.evaluate(() => window.measure());
  await page.close();
  await sandbox.close();
  return { name: '1,000 kit rows', ours: median(kit), reference: median(plain), limit: 1.5, unit: 'ms' };
}

/** From navigation to the first listing card, signed in. */
async function measureFirstCard(browser: Browser): Promise<Figure> {
  const app = await serve(await build('preview'));
  const shell = await serve(await build('shell'));
  const times = { app: [] as number[], shell: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    times.shell.push(await timeToCard(browser, shell));
    times.app.push(await timeToCard(browser, app));
  }
  await Promise.all([app.close(), shell.close()]);
  return {
    name: 'first listing card',
    ours: undisturbed(times.app),
    reference: undisturbed(times.shell),
    limit: 1.5,
    unit: 'ms',
  };
}

async function timeToCard(browser: Browser, sandbox: Sandbox) {
  const page = await signedInPage(browser, sandbox);
  await page.addInitScript(watchForCard);
  await page.goto(addressOf(sandbox));
  const time = await page.waitForFunction(() => window.cardTime);
  const milliseconds = (await time.jsonValue())!;
  await page.context().close();
  return milliseconds;
}

/** Runs in the page from its first moment: looks at every frame, presses the listings' tab as soon as it is there, and notes when the first card is. */
function watchForCard() {
  let isPressed = false;
  const isSeen = (element: Element | null) =>
    element?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const look = () => {
    const tab = document.querySelector<HTMLElement>('[data-testid=tab-listings]');
    if (!isPressed && isSeen(tab)) {
      isPressed = true;
      tab!.click();
    }
    if (isSeen(document.querySelector('[data-testid=car], [data-testid^=listings-ad-card-item-]'))) {
      window.cardTime = performance.now();
    } else {
      requestAnimationFrame(look);
    }
  };
  requestAnimationFrame(look);
}

async function showListings(page: Page) {
  await page.getByTestId('tab-listings').click();
  await page.getByTestId(CARD).first().waitFor();
}

const CARD = /^listings-ad-card-item-/;

/** All script that the first screen loads. */
async function measureScript(browser: Browser): Promise<Figure> {
  return {
    name: 'first-load JavaScript',
    ours: await loadedScript(browser, 'preview'),
    reference: await loadedScript(browser, 'shell'),
    limit: 1.6,
    unit: 'KB',
  };
}

async function loadedScript(browser: Browser, name: 'preview' | 'shell') {
  const folder = await build(name);
  const scripts = join(folder, '_expo/static/js/web');
  const sizes = new Map(readdirSync(scripts).map(file => [file, statSync(join(scripts, file)).size]));
  const sandbox = await serve(folder);
  const page = await signedInPage(browser, sandbox);
  let bytes = 0;
  page.on('response', response => {
    bytes += sizes.get(new URL(response.url()).pathname.split('/').pop()!) ?? 0;
  });
  await page.goto(addressOf(sandbox), { waitUntil: 'networkidle' });
  await page.context().close();
  await sandbox.close();
  return bytes / 1024;
}

/** Scrolls through every listing: the share of late frames, and that no frame shows an empty list. */
async function measureScrolling(browser: Browser): Promise<Figure> {
  const sandbox = await serve(await build('preview'));
  const page = await signedInPage(browser, sandbox);
  await page.goto(addressOf(sandbox));
  await showListings(page);
  const { late, frames, blank, rows } = await page.evaluate(scrollThrough, { frame: FRAME });
  await page.context().close();
  await sandbox.close();
  console.log(`  ${rows} listings in ${frames} frames, ${blank} of them with a blank place`);
  if (blank || rows < 1240) process.exitCode = 1;
  return {
    name: 'late frames while scrolling',
    ours: (100 * late) / frames,
    reference: 100,
    limit: 0.05,
    unit: '%',
  };
}

/** Runs in the page. */
async function scrollThrough({ frame }: { frame: number }) {
  const SPEED = 4000;
  const cards = () => Array.from(document.querySelectorAll('[data-testid^="listings-ad-card-item-"]'));
  let scroller: Element = cards()[0]!;
  while (
    scroller.scrollHeight <= scroller.clientHeight ||
    !/auto|scroll/.test(getComputedStyle(scroller).overflowY)
  ) {
    scroller = scroller.parentElement!;
  }
  const seen = new Set<string>();
  let frames = 0;
  let late = 0;
  let blank = 0;
  let waited = 0;
  let last = await new Promise<number>(requestAnimationFrame);
  // The next page takes the back end a moment: only a list that stays at its end has ended.
  while (waited < 120) {
    const now = await new Promise<number>(requestAnimationFrame);
    const before = scroller.scrollTop;
    scroller.scrollTop += (SPEED * Math.min(now - last, 50)) / 1000;
    const isMoving = scroller.scrollTop > before;
    waited = isMoving ? 0 : waited + 1;
    if (isMoving) {
      frames += 1;
      if (now - last > frame * 1.5) late += 1;
      const area = scroller.getBoundingClientRect();
      const boxes = cards().map(card => card.getBoundingClientRect());
      const middle = area.top + area.height / 2;
      if (!boxes.some(box => box.top - 20 <= middle && box.bottom + 20 >= middle)) blank += 1;
      for (const card of cards()) seen.add(card.getAttribute('data-testid')!);
    }
    last = now;
  }
  return { frames, late, blank, rows: seen.size };
}

const serve = (folder: string) =>
  startSandbox({ port: 0, webPort: 0, previewDir: folder, webDir: folder, delayMs: 0 });
const addressOf = (sandbox: Sandbox) => `http://127.0.0.1:${sandbox.port}`;

async function signedInPage(browser: Browser, sandbox: Sandbox) {
  const session = await signIn(addressOf(sandbox), 'dealer@sandbox.example');
  const context = await browser.newContext(PHONE);
  // The compiler names functions through a helper of its own, which the page lacks.
  await context.addInitScript('globalThis.__name = named => named');
  await context.addInitScript(keys => Object.assign(localStorage, keys), {
    ...session,
    [stored('@appLanguage')]: 'en',
    [stored('notification-permission')]: 'true',
  });
  return context.newPage();
}

function print({ name, ours, reference, limit, unit }: Figure) {
  const ratio = ours / reference;
  const figure = (value: number) => `${value.toFixed(1)} ${unit}`;
  const verdict = ratio <= limit ? '' : '  TOO SLOW';
  console.log(
    `${name}: ours ${figure(ours)}, reference ${figure(reference)}, ratio ${ratio.toFixed(2)} (at most ${limit})${verdict}`,
  );
  if (verdict) process.exitCode = 1;
}

async function main() {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  for (const measure of [measureKitRows, measureFirstCard, measureScript, measureScrolling])
    print(await measure(browser));
  await browser.close();
}

void main();
