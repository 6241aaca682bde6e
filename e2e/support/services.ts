import type { Page } from 'playwright-core';
import { until } from './waiting';

/** What the app has sent with each analytics event of this name. */
export const eventsNamed = (page: Page, name: string) =>
  page.evaluate(
    wanted =>
      globalThis.__sellvane!.events.filter(event => event.name === wanted).map(({ params }) => params),
    name,
  );

export const stackOf = (page: Page) => page.evaluate(() => globalThis.__sellvane?.stack ?? []);

/** Waits until this route is the one in front, with at least these parameters. */
export async function reachRoute(page: Page, name: string, params: Record<string, unknown> = {}) {
  await until(async () => {
    const top = (await stackOf(page)).at(-1);
    const given = (top?.params ?? {}) as typeof params;
    return top?.name === name && Object.entries(params).every(([key, value]) => given[key] === value);
  });
}
