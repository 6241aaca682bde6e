import { isDrawnByBrowser } from '../device';

/**
 * For scrolling to what has just come. Android scrolls before it lays out the rows of the same frame, and stops where the
 * list has ended so far. Browsers have laid them out by then.
 */
export const onceLaidOut = (scroll: () => void) =>
  isDrawnByBrowser ? scroll() : void requestAnimationFrame(scroll);
