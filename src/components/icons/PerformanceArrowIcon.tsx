import { Icon } from '#/components/Icon';
import { Center } from '#/components/kit';
import { translate } from '#/core/texts';
import { levelOfRating } from '#/core/vocabulary';

/** The arrow glyph points left; a rating turns it. */
const looks = {
  high: { turn: '90deg', color: 'green500', bg: '$green100' },
  average: { turn: '180deg', color: 'yellow700', bg: '$yellow100' },
  low: { turn: '270deg', color: 'primary500', bg: '$primary100' },
} as const;

/** The round badge of a listing's rating; nothing without one. */
export function PerformanceArrowIcon({ rating }: { rating?: string | null }) {
  if (!rating) return null;
  const level = levelOfRating(rating);
  const look = level && looks[level];
  return (
    <Center w="$6" h="$6" borderRadius="$full" bg={look?.bg}>
      <Icon
        name="arrow-back"
        accessibilityLabel={`${translate('rating')}: ${rating}`}
        size="sm"
        color={look?.color}
        style={look && { transform: [{ rotate: look.turn }] }}
      />
    </Center>
  );
}
