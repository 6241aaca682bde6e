import { AppState } from 'react-native';
import { createListeners } from '../createListeners';
import { isDrawnByBrowser } from '../device';

/** After a longer absence, what the app still shows counts as out of date. */
const LONGEST_ABSENCE = 60 * 60 * 1000;

/** Counts the returns to the app that are as good as a new start: what it shows is to be asked for again. */
export function createNewStarts(now = Date.now) {
  const { subscribe, notify } = createListeners();
  let count = 0;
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
      const isFromWork = leftAt - workBegan < LONGEST_ABSENCE;
      const isOutOfDate = isFromWork || now() - leftAt > LONGEST_ABSENCE;
      leftAt = undefined;
      if (!isOutOfDate) return;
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
