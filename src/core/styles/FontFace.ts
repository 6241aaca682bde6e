import { isRTL } from '@sellvane/platform/mirror';

const face = isRTL ? 'Cairo' : 'Inter';

/** The fonts of this run's writing direction, by weight. */
export const FontFace = {
  InterLight: `${face}-Light`,
  InterRegular: `${face}-Regular`,
  InterMedium: `${face}-Medium`,
  InterSemiBold: `${face}-SemiBold`,
  InterBold: `${face}-Bold`,
};
