import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { Listing } from '../../sandbox/world/types';
import { byId } from './app';
import { scrollBy } from './finger';
import { until } from './waiting';

/** Opens the list of a page that is signed in. Its first rows are the same at every start: `FIRST_SITUATIONS` of the sandbox. */
export async function showListings(page: Page) {
  const cars: Listing[] = [];
  page.on('response', async answer => {
    if (!/\/v\d\/listing\/\?/.test(answer.url())) return;
    const { listings = [] } = (await answer.json().catch(() => ({}))) as { listings?: Listing[] };
    cars.push(...listings.filter(({ id }) => !cars.some(car => car.id === id)));
  });
  await byId(page, 'tab-listings').click();
  // The second page follows by itself.
  await until(async () => cars.length >= 20);

  /** The row of the car at this place, scrolled into sight. */
  async function row(place: number) {
    const wanted = byId(page, `listings-ad-item-${cars[place]!.legacy_id}`);
    const some = page.getByTestId(/^listings-ad-item-/).first();
    // In one step: a list drops the rows that it has been scrolled away from.
    const bringIntoSight = () =>
      wanted.evaluateAll(found => {
        for (const element of found) element.scrollIntoView({ block: 'center' });
        return found.length;
      });
    await until(async () => {
      if (await bringIntoSight()) return true;
      const drawn = await some.getAttribute('data-testid');
      const isAbove = place < cars.findIndex(({ legacy_id }) => drawn?.endsWith(`${legacy_id}`));
      await scrollBy(page, isAbove ? -300 : 300);
    });
    return wanted;
  }

  async function select(...places: number[]) {
    await byId(page, 'listings-header-active-bulk-selection').click();
    for (const place of places) await (await row(place)).click();
  }

  async function openMenu(place: number) {
    await (await row(place)).click();
    await byId(page, 'more-btn-dpv').click();
  }

  return { cars, row, select, openMenu };
}

/** A button of the shared dialog: "confirm", "cancel". */
export const dialogButton = (page: Page, name: string) => byId(page, `dialog-dialog-${name}-btn-btn`);

/** Waits for the dialog that ends an action, and closes it. */
export async function readResult(page: Page, text: string | RegExp) {
  await page.getByText(text).waitFor();
  await dialogButton(page, 'close').click();
}

/** Both taps land before anything is drawn. */
export const tapTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => [element.click(), element.click()]);

export const figureOf = async (text: Locator) => Number((await text.innerText()).replace(/\D/g, ''));

/** The balance in the strip under the list. */
export const balanceOf = (page: Page) => figureOf(byId(page, 'credits-strip-balance'));

export async function balanceBecomes(page: Page, credits: number) {
  assert.ok(Number.isInteger(credits));
  await until(async () => (await balanceOf(page)) === credits);
}
