import type { ColorValue } from '#/components/kit';
import { levelOfRating, type RatingLevel } from '#/core/vocabulary';

const looks: Record<RatingLevel, { color: ColorValue; arrow: string }> = {
  high: { color: '$green500', arrow: '↑' },
  average: { color: '$yellow500', arrow: '→' },
  low: { color: '$primary500', arrow: '↓' },
};

export function getRatingLook(rating: string | undefined) {
  const level = levelOfRating(rating);
  return level && looks[level];
}

export const getRatingColor = (rating?: string): ColorValue =>
  getRatingLook(rating)?.color ?? '$singletons50';
