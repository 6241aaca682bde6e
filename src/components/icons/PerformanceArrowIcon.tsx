import { Icon } from '#/components/Icon';
import { Center } from '#/components/kit';

/** The arrow glyph points left; a rating turns it. */
const looks = {
  'High Performing': { turn: '90deg', color: 'green500', bg: '$green100' },
  Average: { turn: '180deg', color: 'yellow700', bg: '$yellow100' },
  'Needs Attention': { turn: '270deg', color: 'primary500', bg: '$primary100' },
} as const;

/** The round badge of a listing's rating; nothing without one. */
export function PerformanceArrowIcon({ rating }: { rating?: string | null }) {
  if (!rating) return null;
  const look = Object.hasOwn(looks, rating) ? looks[rating as keyof typeof looks] : undefined;
  return (
    <Center w="$6" h="$6" borderRadius="$full" bg={look?.bg}>
      <Icon
        name="arrow-back"
        size="sm"
        color={look?.color}
        style={look && { transform: [{ rotate: look.turn }] }}
      />
    </Center>
  );
}
