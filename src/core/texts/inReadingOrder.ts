import { isRTL } from '#/core/mirror';

/** Without the mark an Arabic line runs from left to right as a whole when its first letter is a Latin one. */
export const inReadingOrder = (line: string) => (isRTL ? `\u200F${line}` : line);
