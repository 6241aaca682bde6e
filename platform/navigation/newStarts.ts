import { AppState } from 'react-native';
import { createListeners } from '../createListeners';
import { isDrawnByBrowser } from '../device';

/** What the app shows counts as out of date after so long. */
const FRESH = 60 * 60 * 1000;
/** Nothing moves for whoever has only taken a call, or read a message. */
const GLANCE = 5 * 60 * 1000;

/** Counts the returns to the app that are as good as a new start: what it shows is to be asked for again. */
export function createNewStarts(now = Date.now) {
  const { subscribe, notify } = createListeners();
  let count = 0;
  let startedAt = now();
  let leftAt: number | undefined;
  let workBegan = -Infinity;

  return {
    subscribe,
    count: () => count,
    leave() {
      leftAt ??= now();
    },
    comeBack() {
      if (leftAt === undefined) return;
      const isFromWork = leftAt - workBegan < FRESH;
      const isOutOfDate = isFromWork || (now() - startedAt > FRESH && now() - leftAt > GLANCE);
      leftAt = undefined;
      if (!isOutOfDate) return;
      startedAt = now();
      count += 1;
      notify();
    },
    /** The user goes on in another window. Nothing tells when that work is done: for a while, any return may be from there. */
    expectWorkElsewhere() {
      workBegan = now();
    },
  };
}

export const newStarts = createNewStarts();

AppState.addEventListener('change', state => {
  if (state === 'background') newStarts.leave();
  if (state === 'active') newStarts.comeBack();
});
if (isDrawnByBrowser) {
  // Of two windows side by side, both stay visible.
  window.addEventListener('blur', newStarts.leave);
  window.addEventListener('focus', newStarts.comeBack);
}
