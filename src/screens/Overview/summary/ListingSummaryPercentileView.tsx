import { Box, HStack } from '#/components/kit';
import { getSummaryItemColor } from './getSummaryItemColor';
import type { ListingSummaryItem } from './listingsSummary';

/** The bar of the shares. The lines beside it say the same in words. */
export function ListingSummaryPercentileView({ summaryItems }: { summaryItems: ListingSummaryItem[] }) {
  return (
    <HStack aria-hidden h="$4" my="$4" $md-flex={1} borderRadius="$sm" overflow="hidden" bg="$grey50">
      {summaryItems.map(({ slug, percentage }) => (
        <Box key={slug} w={`${percentage}%`} bg={getSummaryItemColor(slug)} />
      ))}
    </HStack>
  );
}
