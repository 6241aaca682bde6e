/*
 * Draws one history entry as a row with an icon, the product's title and its date text. The
 * product found for the entry selects the icon, colours and title from a shared table.
 */
import { Icon, type IconName } from '#/components/Icon';
import { Center, type ColorValue, HStack, Text } from '#/components/kit';
import { translate } from '#/core/texts';
import { vasHistoryIconMapping } from '#/core/vocabulary';
import { getDateText, productOf } from './entries';
import type { ProductHistoryEntry } from './productHistory';

interface ListingProductHistoryItemProps {
  item: ProductHistoryEntry;
  isFirst: boolean;
}

export function ListingProductHistoryItem({ item, isFirst }: ListingProductHistoryItemProps) {
  const product = productOf(item);
  const look = vasHistoryIconMapping[product];
  // A product without an entry in the table draws no row, since its icon and title would be
  // missing.
  if (!look) return null;

  // Either flag is enough for the darker grey; without both, title and date are paler.
  const color = item.active || item.active_today ? '$grey800' : '$grey500';
  // The border separates a row from the one above it, so the first has none.
  return (
    <HStack
      alignItems="center"
      py="$3"
      gap="$3"
      borderTopWidth={isFirst ? '$0' : '$1'}
      borderColor="$grey200"
    >
      <Center w="$8" h="$8" borderRadius="$full" bg={look.bgColor as ColorValue}>
        <Icon name={look.icon as IconName} size="lg" color={look.color as ColorValue} />
      </Center>
      <HStack flex={1} flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="$2">
        <Text fontFamily="$medium" color={color}>
          {translate(look.title)}
        </Text>
        <Text variant="caption" color={color}>
          {getDateText(item, product)}
        </Text>
      </HStack>
    </HStack>
  );
}
