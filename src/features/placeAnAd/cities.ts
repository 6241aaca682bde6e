import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';

/** The emirates. Each key is also the first label of its sub-domain on the marketplace's site. */
const CITIES = {
  ABUDHABI: 'abudhabi',
  AJMAN: 'ajman',
  ALAIN: 'alain',
  DUBAI: 'dubai',
  FUJAIRAH: 'fujairah',
  RAK: 'rak',
  SHARJAH: 'sharjah',
  UAQ: 'uaq',
} as const;

export const getCities = (): OptionItem[] =>
  Object.values(CITIES).map(key => ({ text: translate(key), key }));
