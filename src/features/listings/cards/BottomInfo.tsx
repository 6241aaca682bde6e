/*
 * Puts the dates of an ad above its expiry line. Both parts check their own data and may draw
 * nothing.
 */
import type { Listing } from '../listing';
import { DateInfo } from './DateInfo';
import { ExpiryInfo } from './ExpiryInfo';

export function BottomInfo({ listing }: { listing: Listing }) {
  return (
    <>
      <DateInfo posted_at={listing.posted_at} refreshed_at={listing.refreshed_at} mt="$2" />
      <ExpiryInfo listing={listing} iconColor="singletonsBlack" />
    </>
  );
}
