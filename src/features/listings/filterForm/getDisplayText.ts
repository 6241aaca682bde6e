import { isRTL } from '@sellvane/platform/mirror';
import type { OptionItem } from '#/core/vocabulary';

/** Without it an Arabic line runs from left to right as a whole when it begins with a Latin name. */
const DIRECTION = isRTL ? '\u200F' : '';

/** Toyota, or Toyota + 2 More. */
export function getDisplayText(placeholder: string, more: string, [first, ...others]: OptionItem[]) {
  if (!first) return placeholder;
  return others.length ? `${DIRECTION}${first.text} + ${others.length} ${more}` : first.text;
}
