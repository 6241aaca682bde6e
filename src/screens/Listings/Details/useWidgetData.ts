import { useQueryClient } from '@tanstack/react-query';
import { useOnScreenRefresh } from '#/components/ScreenContextProvider';
import { useApiQuery } from '#/core/session';

/** What a widget loads for itself: afresh at each showing, for each listing, and when its screen is refreshed. */
export function useWidgetData<Data>(widget: string, listing: string, load: () => Promise<Data>) {
  const queryClient = useQueryClient();
  const queryKey = [widget, listing];
  const { data, error, isFetching, refetch } = useApiQuery({
    queryKey,
    queryFn: load,
    gcTime: 0,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });

  useOnScreenRefresh(() => void queryClient.resetQueries({ queryKey }));

  return { data, isLoading: isFetching, hasFailed: error !== null, reload: () => void refetch() };
}
