import type { Page } from 'playwright-core';

/** What the app has sent with each analytics event of this name. */
export const eventsNamed = (page: Page, name: string) =>
  page.evaluate(
    wanted =>
      globalThis.__sellvane!.events.filter(event => event.name === wanted).map(({ params }) => params),
    name,
  );
