// `npm run screenshots`: the README's strip of phone screens, taken from the built preview.
import { type Browser, chromium, type Page } from 'playwright-core';
import sharp from 'sharp';
import { logIn, NOTIFICATIONS_ASKED } from '../e2e/support/session';
import { startSandbox } from '../sandbox';
import { findBrowser } from './browser.mjs';
import { build } from './build.mjs';

const PICTURE = 'docs/screenshots.webp';
const PHONE = { width: 390, height: 844 };
const GAP = 20;

/** One walk through the app: what to tap on the way to each screen, and what shows that it is filled. */
const WALK = [
  { taps: [], shows: 'performance-chart', languages: ['en', 'ar'] },
  { taps: ['tab-listings'], shows: /^listings-ad-item-/, languages: ['en', 'ar'] },
  { taps: ['tab-overview', 'auction-banner'], shows: 'price-leading', languages: ['en'] },
  { taps: ['auction-card-90452'], shows: 'offer-card-live', languages: ['en', 'ar'] },
];

/**
 * Each page from `newPage` has a browser context of its own, so the two languages can walk at once
 * without sharing a login or storage.
 */
async function walk(browser: Browser, address: string, language: string) {
  const page = await browser.newPage({ viewport: PHONE, hasTouch: true, reducedMotion: 'reduce' });
  // Runs before the app's own scripts, so the app finds the key set when it starts.
  await page.addInitScript(key => localStorage.setItem(key, 'true'), NOTIFICATIONS_ASKED);
  await page.goto(address);
  await page.getByTestId(`lang-selection-${language}`).click();
  await logIn(page, 'dealer@sandbox.example');

  const screens = [];
  // The taps are made even where no picture is wanted, because each step starts from the screen of
  // the one before: the Arabic walk skips the third picture but still needs that screen to reach
  // the auction card.
  for (const { taps, shows, languages } of WALK) {
    for (const tap of taps) await page.getByTestId(tap).click();
    await page.getByTestId(shows).first().waitFor();
    if (languages.includes(language)) screens.push(await photograph(page));
  }
  return screens;
}

async function photograph(page: Page) {
  // Keeps the pointer from resting on whatever was clicked last.
  await page.mouse.move(0, 0);
  // Pictures arrive and fade in.
  await page.waitForTimeout(2000);
  // With `dest-in` the screenshot remains only where this rectangle is filled, which leaves the
  // corners transparent.
  const corners = `<svg width="${PHONE.width}" height="${PHONE.height}"><rect width="100%" height="100%" rx="20"/></svg>`;
  return sharp(await page.screenshot())
    .composite([{ input: Buffer.from(corners), blend: 'dest-in' }])
    .toBuffer();
}

function layOut(screens: Buffer[]) {
  // One gap goes before each screen and one after the last: seven screens make 20 + 7 * 410 = 2890
  // across.
  const step = PHONE.width + GAP;
  const size = { width: GAP + screens.length * step, height: PHONE.height + 2 * GAP };
  return sharp({ create: { ...size, channels: 3, background: '#2b2d33' } })
    .composite(screens.map((input, place) => ({ input, left: GAP + place * step, top: GAP })))
    .webp({ quality: 80, effort: 6, smartSubsample: true });
}

async function main() {
  const previewDir = await build('preview');
  // Port 0 lets the system choose a free one, which is read back from `sandbox.port`.
  const sandbox = await startSandbox({ port: 0, webPort: 0, previewDir, delayMs: 0, rivals: false });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const address = `http://127.0.0.1:${sandbox.port}`;
    // `Promise.all` keeps the order of the languages, so the English screens come first in the
    // strip whichever walk ends first.
    const walks = await Promise.all(['en', 'ar'].map(language => walk(browser, address, language)));
    await layOut(walks.flat()).toFile(PICTURE);
  } finally {
    await browser.close();
    await sandbox.close();
  }
}

void main();
