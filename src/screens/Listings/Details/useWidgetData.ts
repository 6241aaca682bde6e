import { useQueryClient } from '@tanstack/react-query';
import { useOnScreenRefresh } from '#/components/ScreenContextProvider';
import { useApiQuery } from '#/core/requests';
import { useCurrentListingSelector } from '#/features/listings';

/** What a widget loads for itself: afresh at each showing, for each listing, and when its screen is refreshed. */
export function useWidgetData<Data>(
  widget: string,
  listing: string,
  load: (signal: AbortSignal) => Promise<Data>,
) {
  const queryClient = useQueryClient();
  const hasListing = useCurrentListingSelector() !== null;
  const queryKey = [widget, listing];
  const { data, error, isFetching, isPending, refetch } = useApiQuery({
    queryKey,
    queryFn: ({ signal }) => load(signal),
    // Requests wait for one another, and the listing itself comes first.
    enabled: hasListing,
    gcTime: 0,
    refetchOnWindowFocus: false,
  });

  useOnScreenRefresh(() => void queryClient.resetQueries({ queryKey }));

  return { data, isLoading: isFetching || isPending, hasFailed: error !== null, refetch };
}
