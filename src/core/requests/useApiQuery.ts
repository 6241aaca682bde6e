import { useFailedLoad } from '@sellvane/platform/requests/failedLoads';
import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useApiErrorHandler } from './useApiErrorHandler';

/** For what is asked once when a screen or a sheet opens, and kept neither in memory nor on the device after it. */
export const ONE_VISIT = { gcTime: 0, retry: false, refetchOnWindowFocus: false } as const;

export type ApiQueryOptions<Answer, Data = Answer> = UseQueryOptions<Answer, Error, Data> & {
  /** The screen lacks nothing without it: a failure is told to nobody, and the next return to the screen asks again. */
  isQuiet?: boolean;
};

/** What the back end holds, kept in the cache. Each failure gets the app's common reaction, once; the screen stays. */
export function useApiQuery<Answer, Data = Answer>({ isQuiet, ...options }: ApiQueryOptions<Answer, Data>) {
  const { handleError } = useApiErrorHandler({ keepsScreen: true, isQuiet });
  // Without a network it fails where the user can see it, as on phones, instead of waiting for one unseen.
  const query = useQuery({ networkMode: 'always', ...options });

  // The cache keeps the last failure beside its data, also while a later visit asks again.
  const error = query.isFetching ? null : query.error;
  useFailedLoad(error, { tell: handleError, loadAgain: () => void query.refetch() });

  return query;
}
