import { isDrawnByAndroid, isDrawnByBrowser } from '../device';
import { isRTL } from '.';

/** Pictures and glyphs with a direction have a mirrored twin for Arabic. */
export const directed = <Thing>(leftToRight: Thing, rightToLeft: Thing) =>
  isRTL ? rightToLeft : leftToRight;

/** An Arabic line that may begin with a Latin name, which would turn all of it from left to right. For the screen only. */
export const inReadingOrder = (line: string) => (isRTL ? `\u200F${line}` : line);

/**
 * A Latin date, amount or phone number to show among Arabic words, which would pull it apart around its digits. For the
 * screen only: the marks that hold it together must not reach a request.
 */
export const inOnePiece = (latin: string) => latin && PIECE_START + latin + PIECE_END;

/** Where a text of several styles begins and ends that must stay in one piece. */
export const [PIECE_START, PIECE_END] = isRTL ? ['\u2066', '\u2069'] : ['', ''];

/**
 * The same for a line of its own that can be copied, as a style: marks would be copied along, and no mail reaches such an
 * address. Android knows no writing direction, only that of the layout, in which "left" is no longer the app's start.
 */
export const leftToRight = isDrawnByAndroid
  ? ({ direction: 'ltr', textAlign: directed('left', 'right') } as const)
  : ({ writingDirection: 'ltr' } as const);

/**
 * For text fields: typed text begins on the side of the app's language. On iOS it would begin on that of the phone's,
 * and no phone swaps the sides of a field; browsers do.
 */
export const typedFromStart = isDrawnByBrowser ? {} : ({ textAlign: directed('left', 'right') } as const);

/** Arabic and Persian keyboards have figures of their own, and signs between them. Both sets of figures begin at a multiple of 16. */
export const toLatinDigits = (text: string) =>
  text
    .replace(/[٠-٩۰-۹]/g, digit => `${digit.charCodeAt(0) % 16}`)
    .replaceAll('٫', '.')
    .replaceAll('٬', ',');
