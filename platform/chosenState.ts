import { isDrawnByBrowser } from './device';

/** Tells a screen reader whether a button is the chosen one. Browsers know no selected buttons, phones no pressed ones. */
export const chosenState = (isChosen: boolean | undefined) => ({
  [isDrawnByBrowser ? 'aria-pressed' : 'aria-selected']: isChosen,
});
