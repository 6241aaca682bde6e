import { isRTL } from '#/core/mirror';
import type { OptionItem } from '#/core/vocabulary';

/** A line that begins with a Latin name would run from left to right as a whole. */
const DIRECTION = isRTL ? '\u200F' : '';

/** Toyota, or Toyota + 2 More. */
export function getDisplayText(placeholder: string, more: string, [first, ...others]: OptionItem[]) {
  if (!first) return placeholder;
  return others.length ? `${DIRECTION}${first.text} + ${others.length} ${more}` : first.text;
}
