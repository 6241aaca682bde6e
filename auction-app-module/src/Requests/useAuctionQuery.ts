import { useOnLoadAgain } from '@sellvane/platform/requests/failedLoads';
import { skipToken, useQuery } from '@tanstack/react-query';
import { useIsSigningOn } from '../Session/hooks';
import type { AuctionUser } from '../State/AuctionStore';
import { useAuctionUser } from '../State/hooks';

export const auctionQueryKey = (userId: number | undefined, key: readonly unknown[]) => [
  'auctions',
  userId,
  ...key,
];

/**
 * What the back office holds for the signed-in user, asked for once the user is known. Without a `request` it waits.
 * After a failure it is asked for again when the user tries again.
 *
 *     const { data, isLoading, hasFailed } = useAuctionQuery(['booking', id], () => getBookingDetails(id));
 */
export function useAuctionQuery<Data>(
  key: readonly unknown[],
  request: ((user: AuctionUser) => Promise<Data>) | undefined,
) {
  const user = useAuctionUser();
  const isSigningOn = useIsSigningOn();
  const { data, isLoading, isError, isFetching, isRefetching, refetch } = useQuery({
    queryKey: auctionQueryKey(user?.id, key),
    queryFn: user && request ? () => request(user) : skipToken,
    // Prices move: nothing is kept once no screen shows it, in memory or on the device.
    gcTime: 0,
    // The client tells of a missing network itself, and would do so at every try.
    networkMode: 'always',
    retry: false,
    refetchOnWindowFocus: false,
  });
  const loadAgain = () => {
    if (user && request) void refetch({ cancelRefetch: false });
  };
  useOnLoadAgain(() => {
    if (isError) loadAgain();
  }, isFetching);

  return {
    data,
    isLoading: isLoading || isSigningOn,
    /** Also when there is nobody to ask for. */
    hasFailed: isError || (!user && !isSigningOn),
    isRefetching,
    loadAgain,
    /** Shows and hands over how things are now, or fails as a request does. */
    lookAgain: async () => (await refetch({ throwOnError: true })).data!,
  };
}
