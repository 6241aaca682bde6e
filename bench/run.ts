/*
 * Runs the chosen measurements one after another in a single browser and prints their figures. The
 * process ends with code 1 if one of them misses its limit.
 */
import { chromium } from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';
import { measureLiveList, measureRivalBid } from './auctions';
import { print } from './figure';
import { measureKitRows } from './kitRows';
import { measureRowTime, measureScrolling } from './lists';
import { measurePhoneBundle } from './phoneBundle';
import { measureFirstCard, measureScript } from './start';

const measurements = {
  kit: measureKitRows,
  start: measureFirstCard,
  script: measureScript,
  rows: measureRowTime,
  scrolling: measureScrolling,
  bid: measureRivalBid,
  auctions: measureLiveList,
  phone: measurePhoneBundle,
};

/** `npm run bench start script` takes only the named ones. */
async function main(wanted: string[]) {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  for (const [name, measure] of Object.entries(measurements)) {
    // Without names everything runs; a name that isn't in the table selects nothing.
    if (wanted.length && !wanted.includes(name)) continue;
    // Setting the exit code, instead of exiting, lets the remaining measurements run after a miss.
    for (const figure of await measure(browser)) if (!print(figure)) process.exitCode = 1;
  }
  await browser.close();
}

void main(process.argv.slice(2));
