/*
 * Runs one query per widget and listing and reduces it to the data, two flags and a way to reload.
 * Two effects tie it to the surroundings: a refreshing screen resets the query, and an error goes
 * to the shared handler.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useScreen } from '#/components/ScreenContextProvider';
import { useMildErrorHandler } from '#/core/session';

/** What a widget loads for itself: afresh at each showing, for each listing, and when its screen is refreshed. */
export function useWidgetData<Data>(widget: string, listing: string, load: () => Promise<Data>) {
  const queryClient = useQueryClient();
  const { refreshing = false } = useScreen();
  const handleError = useMildErrorHandler();
  const queryKey = [widget, listing];
  // With `gcTime` 0 a result is dropped once nobody uses it, and 'always' lets `load` run offline
  // instead of pausing.
  const { data, error, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: load,
    gcTime: 0,
    networkMode: 'always',
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });

  // A reset discards the old data before loading, whereas `reload` keeps it meanwhile.
  const loadAnew = useEffectEvent(() => void queryClient.resetQueries({ queryKey }));
  useEffect(() => {
    if (refreshing) loadAnew();
  }, [refreshing]);

  const report = useEffectEvent(() => handleError(error));
  useEffect(() => {
    if (error) report();
  }, [error]);

  return { data, isLoading: isFetching, hasFailed: error !== null, reload: () => void refetch() };
}
