/*
 * Loads one set of figures through useApiQuery and loads it again on a screen refresh or when
 * useNewStart calls refetch.
 */
import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { useQueryClient } from '@tanstack/react-query';
import { useOnScreenRefresh } from '#/components/ScreenContextProvider';
import { STALE_TIME } from '#/core/queryClient';
import { type ApiQueryOptions, useApiQuery } from '#/core/requests';

/** Figures change slowly: they are kept for an hour, or until the user pulls the screen that shows them. */
export function useFiguresQuery<Figures>(
  key: string,
  load: (signal: AbortSignal) => Promise<Figures>,
  { isQuiet }: Pick<ApiQueryOptions<Figures>, 'isQuiet'> = {},
) {
  const queryClient = useQueryClient();
  // The key is all that tells cached figures apart, so a loader for other figures needs another
  // key.
  const queryKey = [key];
  const { data, isPending, refetch } = useApiQuery({
    queryKey,
    queryFn: ({ signal }) => load(signal),
    staleTime: STALE_TIME,
    refetchOnWindowFocus: false,
    isQuiet,
  });

  useOnScreenRefresh(() => {
    // Does nothing while the first load is pending. A reset drops the old figures, so isLoading
    // turns true again, which a refetch would not cause.
    if (!isPending) void queryClient.resetQueries({ queryKey });
  });

  useNewStart(refetch);

  return { data, isLoading: isPending };
}

export type FiguresQuery<Figures> = ReturnType<typeof useFiguresQuery<Figures>>;
