import type { Page } from 'playwright-core';

interface Fiber {
  return?: Fiber;
  memoizedProps?: { navigation?: { navigate: (name: string, params?: object) => void } };
}

/** Opens a screen that no control leads to, through the navigator that React has handed to the tab bar. */
export const openRoute = (page: Page, name: string, params?: object) =>
  page.getByTestId('tab-listings').evaluate(
    (tab, route) => {
      let fiber = Object.entries(tab).find(([key]) => key.startsWith('__reactFiber'))![1] as Fiber;
      while (!fiber.memoizedProps?.navigation) fiber = fiber.return!;
      fiber.memoizedProps.navigation.navigate(route.name, route.params);
    },
    { name, params },
  );
