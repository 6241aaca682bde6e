import { registerRootComponent } from 'expo';
import { unlockAsync } from 'expo-screen-orientation';
import type { ComponentType } from 'react';
import { isDrawnByBrowser } from '#/core/device';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { initAppsFlyer } from '#/core/services/attribution';
import { initMoengage } from '#/core/services/push';
import { increaseMainCounter } from '#/features/rating/increaseMainCounter';

/** The steps of a start, in their order. None of them waits for the one before. */
export function start(root: ComponentType) {
  if (!isDrawnByBrowser) {
    unlockAsync().catch((error: unknown) => exceptionHandler(ExceptionContexts.SCREEN_ORIENTATION, error));
  }
  initAppsFlyer();
  initMoengage();
  increaseMainCounter().catch((error: unknown) =>
    exceptionHandler(ExceptionContexts.INCREASE_MAIN_COUNTER, error),
  );
  registerRootComponent(root);
}
