import type { ColorValue } from '#/components/kit';

interface RatingLook {
  color: ColorValue;
  arrow: string;
}

const high: RatingLook = { color: '$green500', arrow: '↑' };
const average: RatingLook = { color: '$yellow500', arrow: '→' };
const low: RatingLook = { color: '$primary500', arrow: '↓' };

/** The back end words a rating in the language of the request. */
export const ratings: Readonly<Record<string, RatingLook | undefined>> = {
  'High Performing': high,
  'أداء جيد': high,
  Average: average,
  متوسطة: average,
  'Needs Attention': low,
  'أداء ضعيف': low,
};

export const getRatingColor = (rating = ''): ColorValue => ratings[rating]?.color ?? '$singletons50';
