import type { ViewProps } from 'react-native';
import { isFocusByKeyboard } from '../keyboardFocus';
import { isRTL } from '../mirror';

/** Browsers move a thumb with the arrow keys, and show which one has the focus. */
export function sliderKeys(
  isFixed: boolean | undefined,
  stepBy: (steps: number) => void,
  onFocusChange: (hasFocus: boolean) => void,
) {
  const forward = isRTL ? 'ArrowLeft' : 'ArrowRight';
  const back = isRTL ? 'ArrowRight' : 'ArrowLeft';
  return {
    tabIndex: isFixed ? -1 : 0,
    onFocus: () => onFocusChange(isFocusByKeyboard()),
    onBlur: () => onFocusChange(false),
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const steps = { [forward]: 1, ArrowUp: 1, [back]: -1, ArrowDown: -1 }[event.key];
      if (isFixed || !steps) return;
      event.preventDefault();
      stepBy(steps);
    },
  } as ViewProps;
}
