/*
 * Makes a slider focusable and turns arrow keys into single steps for stepBy.
 */
import type { ViewProps } from 'react-native';
import { isRTL } from '#/core/mirror';

/** Browsers move a thumb with the arrow keys. */
export function sliderKeys(isFixed: boolean | undefined, stepBy: (steps: number) => void) {
  // In right-to-left layouts the raising side is the left; up and down keep their meaning.
  const forward = isRTL ? 'ArrowLeft' : 'ArrowRight';
  const back = isRTL ? 'ArrowRight' : 'ArrowLeft';
  return {
    tabIndex: isFixed ? -1 : 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      // Keys outside the table give undefined and keep their browser action.
      const steps = { [forward]: 1, ArrowUp: 1, [back]: -1, ArrowDown: -1 }[event.key];
      if (isFixed || !steps) return;
      // Otherwise the arrow would scroll the page as well.
      event.preventDefault();
      stepBy(steps);
    },
  } as ViewProps;
}
