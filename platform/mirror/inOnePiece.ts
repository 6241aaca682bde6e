import { isRTL } from '.';

/**
 * A Latin date, amount or phone number to show among Arabic words, which would pull it apart around its digits. For the
 * screen only: the marks that hold it together must not reach a request.
 */
export const inOnePiece = (latin: string) => (isRTL && latin ? `\u2066${latin}\u2069` : latin);
