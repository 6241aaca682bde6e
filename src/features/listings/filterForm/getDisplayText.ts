/*
 * Sums up a choice in one line: the placeholder, a single name, or the first name with a count.
 */
import { inReadingOrder } from '@sellvane/platform/mirror/inReadingOrder';
import type { OptionItem } from '#/core/vocabulary';

/** Toyota, or Toyota + 2 More. */
export function getDisplayText(placeholder: string, more: string, [first, ...others]: OptionItem[]) {
  if (!first) return placeholder;
  return others.length ? inReadingOrder(`${first.text} + ${others.length} ${more}`) : first.text;
}
