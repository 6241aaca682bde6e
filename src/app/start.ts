import './fonts';
import './configureAuctions';
import { isDrawnByBrowser, isIOS } from '@sellvane/platform/device';
import { deleteOldPicks } from '@sellvane/platform/pickers/pickedFiles';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { unlockAsync } from 'expo-screen-orientation';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { initAppsFlyer } from '#/core/services/attribution';
import { initMoengage } from '#/core/services/push';
import { followOtherTabs } from '#/core/session/followOtherTabs';
import { increaseMainCounter } from '#/features/rating/ratingRecords';
import { App } from './App';

/** In bytes. An iPhone would keep every picture that was seen, at its full size, until its memory runs out. */
const PICTURES_KEPT = 200 * 1024 * 1024;

/** The steps of a start, in their order. None of them waits for the one before. */
export function start() {
  if (isDrawnByBrowser) {
    followOtherTabs();
    // The browser's own gestures would load the whole app again, or leave it.
    document.documentElement.style.overscrollBehavior = 'contain';
  } else unlockAsync().catch(reportAs(ExceptionContexts.SCREEN_ORIENTATION));
  // Android has a limit of its own, and no such function.
  if (isIOS) Image.configureCache({ maxMemoryCost: PICTURES_KEPT });
  initAppsFlyer();
  initMoengage();
  increaseMainCounter().catch(reportAs(ExceptionContexts.INCREASE_MAIN_COUNTER));
  deleteOldPicks().catch(exceptionHandler);
  registerRootComponent(App);
}
