import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { atRest, becomes } from './support/waiting';

const { open } = useApp();

const DEALER = 'dealer@sandbox.example';

const screens: [string, (page: Page) => Promise<unknown>, as?: string][] = [
  ['login', page => byId(page, 'login-btn').click()],
  ['listings', showListings, DEALER],
  [
    'listing',
    async page => {
      await showListings(page);
      await press(page, page.getByText('Land Cruiser').first());
      await page.getByText('This listing is eligible').waitFor();
      await byId(page, 'tour-guide-first').waitFor();
    },
    DEALER,
  ],
  [
    'filters',
    async page => {
      await showListings(page);
      await press(page, byId(page, 'lpv-filter-btn'));
      await page.getByText('Listing Status').waitFor();
    },
    DEALER,
  ],
];

for (const [name, show, as] of screens) {
  test(`in Arabic everything on the ${name} screen lies at its mirrored place`, async () => {
    const [plain, mirrored] = await Promise.all(
      (['ltr', 'rtl'] as const).map(async direction => {
        const page = await openIn(direction, as);
        await show(page);
        await atRest(page);
        return page;
      }),
    );
    await becomes(async () => misplaced(await plain!.evaluate(boxes), await mirrored!.evaluate(boxes)), []);
  });
}

type Boxes = ReturnType<typeof boxes>;

function misplaced(plain: Boxes, mirrored: Boxes) {
  if (mirrored.length !== plain.length) return [`${mirrored.length} things in place of ${plain.length}`];
  return mirrored.filter(({ what, right }, index) => {
    const counterpart = plain[index]!;
    // Some words follow the direction, and with them the room that they take.
    return what === counterpart.what && Math.abs(390 - right - counterpart.left) > 1;
  });
}

/** English texts in either direction, without the fonts, which would make them differ in width. */
async function openIn(direction: 'ltr' | 'rtl', as?: string) {
  const page = await open({ as });
  await page.route('**/*.ttf', route => route.abort());
  await page.evaluate(value => localStorage.setItem('layout-direction', value), direction);
  await page.reload();
  return page;
}

async function showListings(page: Page) {
  await press(page, byId(page, 'tab-listings'));
  await page.getByText('Land Cruiser').first().waitFor();
}

/** A screen that is left before it is finished stays so below the next one, and there it counts too. */
async function press(page: Page, target: Locator) {
  await target.waitFor();
  await atRest(page);
  await target.click();
}

/** Runs in the page: what is seen there, but for parts of texts. English ones, as the names of cars, always read from the left. */
const boxes = () =>
  Array.from(document.querySelectorAll('#root *')).flatMap(element => {
    const { left, right, top, width } = element.getBoundingClientRect();
    const what =
      element.getAttribute('data-testid') ||
      element.textContent?.slice(0, 30) ||
      (element.matches('svg, img') && element.tagName);
    const isSeen = what && width && top < innerHeight;
    const isWithinText = element.matches('span, [data-testid=make-model-trim] *');
    return isSeen && !isWithinText ? [{ what, left, right }] : [];
  });
