import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { showFailure } from '../Helpers/showToastMessage';
import type { AuctionUser } from '../State/AuctionUser';
import { useAuctionUser } from '../State/useAuctionSelector';

export const auctionQueryKey = (userId: number | undefined, key: readonly unknown[]) => [
  'auctions',
  userId,
  ...key,
];

/**
 * What the back office holds for the signed-in user, asked for once the user is known. Without a `request` it waits.
 * A failure shows a toast, unless the screen can do without the answer or tells of it by itself: `isQuiet`.
 *
 *     const { data, isPending, isError, refetch } = useAuctionQuery(['booking', id], () => getBookingDetails(id));
 */
export function useAuctionQuery<Data>(
  key: readonly unknown[],
  request: ((user: AuctionUser) => Promise<Data>) | undefined,
  { isQuiet = false } = {},
) {
  const user = useAuctionUser();
  const query = useQuery({
    queryKey: auctionQueryKey(user?.id, key),
    queryFn: user && request ? () => request(user) : skipToken,
    // Prices move: nothing is kept once no screen shows it, in memory or on the device.
    gcTime: 0,
    // The client tells of a missing network itself, and would do so at every try.
    networkMode: 'always',
    retry: false,
    refetchOnWindowFocus: false,
  });

  const { error } = query;
  useEffect(() => {
    if (error && !isQuiet) showFailure(error);
  }, [error, isQuiet]);

  return query;
}
