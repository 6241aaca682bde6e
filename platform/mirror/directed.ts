import { isRTL } from '.';

/** Pictures and glyphs with a direction have a mirrored twin for Arabic. */
export const directed = <Thing>(leftToRight: Thing, rightToLeft: Thing) =>
  isRTL ? rightToLeft : leftToRight;
