import { VStack } from '#/components/kit';
import type { Listing } from '../listing';
import { DateInfo } from './DateInfo';
import { ExpiryInfo } from './ExpiryInfo';

export function BottomInfo({ listing }: { listing: Listing }) {
  return (
    <VStack mt="$1">
      <DateInfo posted_at={listing.posted_at} refreshed_at={listing.refreshed_at} />
      <ExpiryInfo listing={listing} iconColor="singletonsBlack" />
    </VStack>
  );
}
