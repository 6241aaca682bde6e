/*
 * Lists what each product has used of the credits, one row per entry of the computed breakdown and
 * in its order. It reads the package and the agent type from the session by itself, so it takes no
 * props.
 */
import { Heading, HStack, Text, VStack } from '#/components/kit';
import { ProductGlyph } from '#/components/ProductGlyph';
import { currencyFormat } from '#/core/format';
import { translate } from '#/core/texts';
import { calculateCreditsBreakdown, productLook } from '#/features/credits/figures';
import { useAgentType, usePackageInfo } from '#/features/session';

export function ConsumptionBreakdown() {
  // The agent type goes into the calculation along with the credits, so the rows can differ
  // between agents with the same figures.
  const { usedCreditBreakdown } = calculateCreditsBreakdown(usePackageInfo().credits, useAgentType());
  // An empty breakdown leaves the heading with no rows beneath it. The slug serves as key, and
  // through productLook it yields both glyph and title, so it must be unique within the breakdown.
  return (
    <VStack testID="credits-summary-expand" gap="$1">
      <Heading testID="credit-summary-info-box-overall" variant="large" textAlign="left">
        {translate('consumption_breakdown')}
      </Heading>
      <VStack testID="credits-summary-details">
        {usedCreditBreakdown.map(({ product_slug, used }) => (
          <HStack key={product_slug} testID="summary-product-item" minH="$10" alignItems="center" gap="$3">
            <ProductGlyph look={productLook(product_slug)} />
            <Text flex={1} color="$grey800" textAlign="left">
              {translate(productLook(product_slug).title)}
            </Text>
            <Text fontFamily="$heading" color="$grey1000">
              {currencyFormat(used)}
            </Text>
          </HStack>
        ))}
      </VStack>
    </VStack>
  );
}
