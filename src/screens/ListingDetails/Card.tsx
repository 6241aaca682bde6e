/*
 * Draws a listing's title in a white, padded box.
 */
import { Box, Text } from '#/components/kit';
import type { Listing } from '#/features/listings';

interface CardProps {
  listing: Listing;
  noBorder?: boolean;
  isDetailPage?: boolean;
}

export function Card({ listing }: CardProps) {
  return (
    <Box bg="$white" p="$4">
      <Text>{listing.title}</Text>
    </Box>
  );
}
