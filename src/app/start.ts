import './fonts';
import './configureAuctions';
import { isDrawnByBrowser } from '@sellvane/platform/device';
import { deleteOldPicks } from '@sellvane/platform/pickers/pickedFiles';
import { registerRootComponent } from 'expo';
import { unlockAsync } from 'expo-screen-orientation';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { initAppsFlyer } from '#/core/services/attribution';
import { initMoengage } from '#/core/services/push';
import { followOtherTabs } from '#/core/session/followOtherTabs';
import { increaseMainCounter } from '#/features/rating/ratingRecords';
import { App } from './App';

/** The steps of a start, in their order. None of them waits for the one before. */
export function start() {
  if (isDrawnByBrowser) {
    followOtherTabs();
    // The browser's own gestures would load the whole app again, or leave it.
    document.documentElement.style.overscrollBehavior = 'contain';
  } else unlockAsync().catch(reportAs(ExceptionContexts.SCREEN_ORIENTATION));
  initAppsFlyer();
  initMoengage();
  increaseMainCounter().catch(reportAs(ExceptionContexts.INCREASE_MAIN_COUNTER));
  deleteOldPicks().catch(exceptionHandler);
  registerRootComponent(App);
}
