import { isRTL } from '.';

/** An Arabic line that may begin with a Latin name, which would turn all of it from left to right. For the screen only. */
export const inReadingOrder = (line: string) => (isRTL ? `\u200F${line}` : line);
