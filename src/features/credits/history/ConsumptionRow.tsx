/*
 * Draws one history entry: a badge with the line that leads on to the next, a sentence with its
 * date, the credits moved and, if there is one, the listing's card. The sentence comes with **
 * around its bold parts and is split there, so every second piece is bold: '**Refund** for 360
 * Spin' gives an empty piece, 'Refund' and ' for 360 Spin'. That works only while the marks come
 * in pairs.
 */
import { Box, HStack, Text, VStack } from '#/components/kit';
import { ProductBadge } from '#/components/ProductGlyph';
import { ListingItem, RentalCard } from '#/features/listings/cards';
import { CreditAmount } from '#/features/products/CreditsDisplayView';
import { useIsRentalAgentType } from '#/features/session';
import { getProductSlugObject } from './getProductSlugObject';
import type { CreditConsumptionEntry } from './historyApi';

interface ConsumptionRowProps {
  /**
   * Without a total_amount no credits are drawn, whereas an amount of 0 is.
   */
  item: CreditConsumptionEntry;
  /** The time line ends at it. */
  isLast: boolean;
  /**
   * Changes only the space below the entry.
   */
  isDetailsView: boolean;
}

/** One entry on the history's time line. */
export function ConsumptionRow({ item, isLast, isDetailsView }: ConsumptionRowProps) {
  const Card = useIsRentalAgentType() ? RentalCard : ListingItem;
  // What remains after the text and the date is the badge's look: its icon and colours.
  const { desc, date, ...look } = getProductSlugObject(item);

  return (
    <HStack testID="credits-consumption-item" gap="$3">
      <VStack alignItems="center">
        <ProductBadge look={look} across={32} />
        {isLast ? null : <Box flex={1} w={1} my="$1" bg="$grey100" />}
      </VStack>
      {/* A listing's card ends in the middle of the third entry: so one sees that it scrolls. */}
      <VStack flex={1} pt={5} pb={isDetailsView ? '$7' : '$6'} gap="$2">
        <HStack alignItems="flex-start" gap="$3">
          <Text testID="credits-consumption-item-date" flex={1} variant="paragraph">
            {desc.split('**').map((piece, index) => (
              <Text key={index} variant="paragraph" {...(index % 2 ? BOLD : PLAIN)}>
                {piece}
              </Text>
            ))}
            {` ${date.replace(' ', NO_BREAK_SPACE)}`}
          </Text>
          {item.total_amount === undefined ? null : (
            <CreditAmount testID="credits-consumption-item-credits" credits={item.total_amount} />
          )}
        </HStack>
        {item.listing ? (
          <Box pe="$2" borderWidth="$1" borderColor="$grey100" borderRadius="$md" overflow="hidden">
            <Card listing={item.listing} noBorder isOpsPage />
          </Box>
        ) : null}
      </VStack>
    </HStack>
  );
}

/**
 * Replaces the first space of the date, so that the line cannot break there.
 */
const NO_BREAK_SPACE = '\u00a0';
const PLAIN = { testID: 'credit-consumption-item-body' };
/**
 * Spread into the odd pieces, PLAIN into the even ones. Both may stand below the component, as
 * they are read only when it renders.
 */
const BOLD = {
  testID: 'credit-consumption-item-heading',
  fontFamily: '$heading',
  color: '$grey1000',
} as const;
