/*
 * Puts lists on show in a browser and scrolls them with `scrollThrough`, which runs in the page.
 * One measurement counts late frames and blank places, the other the main thread's work for a row
 * against that of a bare list in a build of its own. Both wait for a list to come to rest first.
 */
import type { Browser, Page } from 'playwright-core';
import { type Figure, median } from './figure';
import { scrollThrough } from './scrollThrough';
import { withBuild, withPage } from './visit';

const ROUNDS = 5;
const DISTANCE = 30_000;

interface List {
  name: string;
  rows: string;
  show: (page: Page) => Promise<unknown>;
}

const onTab = (tab: string) => async (page: Page) => {
  await page.goto('/');
  await page.getByTestId(tab).click();
};

const LISTS: List[] = [
  { name: 'listings', rows: '[data-testid^=listings-ad-card-item-]', show: onTab('tab-listings') },
  { name: 'leads', rows: '[data-testid^=lead-card-]', show: onTab('tab-LeadsScreen') },
];

/**
 * The reference for the row times. It stays out of `LISTS` because it gets no figure of its own.
 */
const SHELL: List = {
  name: 'shell',
  rows: '[data-testid=car]',
  // It knows no paging: its one request gets enough rows to scroll through.
  show: async page => {
    // Has to be in place before the page is opened, or the first request would leave with its
    // small limit.
    await page.route(/limit=10/, route =>
      route.continue({ url: route.request().url().replace('limit=10', 'limit=250') }),
    );
    await page.goto('/');
  },
};

async function showAtRest(page: Page, { rows, show }: List) {
  await show(page);
  await page.locator(rows).first().waitFor();
  // Gives the work of the first drawing time to die down, so that it isn't counted as scrolling.
  await page.waitForTimeout(1000);
}

/** Scrolls a list that is on show to its end. */
export async function smoothness(page: Page, name: string, rows: string): Promise<Figure[]> {
  const {
    late,
    frames,
    blank,
    rows: count,
  } = await page.evaluate(scrollThrough, { rows, looksForBlanks: true });
  return [
    {
      name: `${name}, late frames over ${Math.round(count)} rows`,
      value: (100 * late) / frames,
      limit: 5,
      unit: '%',
    },
    { name: `${name}, frames with a blank place`, value: blank, limit: 0, unit: '' },
  ];
}

export const measureScrolling = (browser: Browser) =>
  withBuild('preview', async app => {
    const figures: Figure[] = [];
    for (const list of LISTS) {
      await withPage(browser, app, async page => {
        await showAtRest(page, list);
        figures.push(...(await smoothness(page, list.name, list.rows)));
      });
    }
    return figures;
  });

/** How long the main thread works for each row that is scrolled past, its paging included. */
export const measureRowTime = (browser: Browser) =>
  withBuild('preview', app =>
    withBuild('shell', async (shell): Promise<Figure[]> => {
      // The list objects themselves are the keys, so the lookups below need these same objects and
      // not copies.
      const times = new Map([SHELL, ...LISTS].map(list => [list, [] as number[]]));
      // Each round visits all the lists, so a slow spell of the machine is spread over them and
      // doesn't fall on one alone.
      for (let round = 0; round < ROUNDS; round++) {
        for (const [list, each] of times) {
          each.push(await withPage(browser, list === SHELL ? shell : app, page => timeForRow(page, list)));
        }
      }
      // The limit is a multiple of the reference: 5 ms a row against 4 gives 1.25 and is just
      // kept.
      return LISTS.map(list => ({
        name: `${list.name}, main-thread time a row`,
        value: median(times.get(list)!),
        reference: median(times.get(SHELL)!),
        limit: 1.25,
        unit: 'ms',
      }));
    }),
  );

async function timeForRow(page: Page, list: List) {
  await showAtRest(page, list);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  // The browser keeps a running total in seconds, so the work of a scroll is the difference of two
  // readings, here in milliseconds.
  const worked = async () =>
    (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')!
      .value * 1000;

  const before = await worked();
  const { rows } = await page.evaluate(scrollThrough, {
    rows: list.rows,
    distance: DISTANCE,
    looksForBlanks: false,
  });
  // `rows` is the distance over the height of a row and may be a fraction. 30,000 pixels of
  // 150-pixel rows are 200 rows, and 400 ms of work then make 2 ms a row.
  return ((await worked()) - before) / rows;
}
