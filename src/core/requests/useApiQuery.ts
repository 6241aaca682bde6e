import { lateFailure } from '@sellvane/platform/requests/lateAnswers';
import { type QueryFunction, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useState } from 'react';
import { sessionOwner } from '#/core/client';
import { useFailedRead } from './useFailedRead';

/** For what is asked once when a screen or a sheet opens, and kept neither in memory nor on the device after it. */
export const ONE_VISIT = { gcTime: 0, retry: false, refetchOnWindowFocus: false } as const;

export type ApiQueryOptions<Answer, Data = Answer> = UseQueryOptions<Answer, Error, Data> & {
  queryFn: QueryFunction<Answer>;
  /** The screen lacks nothing without it: a failure is told to nobody, and the next return to the screen asks again. */
  isQuiet?: boolean;
};

/**
 * What the back end holds, kept in the cache. Each failure gets the app's common reaction, once; the screen stays. Its
 * `signal` ends the request with the last component that waits for it:
 *
 *     useApiQuery({ queryKey: ['leads', id], queryFn: ({ signal }) => fetchLeads(id, signal) });
 *
 * The cache, and its copy on the device, may outlast a change of agency. So the key ends with whose answer it is.
 */
export function useApiQuery<Answer, Data = Answer>({
  isQuiet,
  queryKey,
  queryFn,
  ...options
}: ApiQueryOptions<Answer, Data>) {
  // A change of agency or user replaces every screen.
  const [owner] = useState(sessionOwner);
  const query = useQuery({
    // Without a network it fails where the user can see it, as on phones, instead of waiting for one unseen.
    networkMode: 'always',
    ...options,
    queryKey: [...queryKey, owner],
    queryFn: async context => {
      const answer = await queryFn(context);
      // Requests go by what is stored, and another tab may have changed that just now.
      if (sessionOwner() !== owner) throw lateFailure();
      return answer;
    },
  });

  // The cache keeps the last failure beside its data, also while a later visit asks again.
  const { isFetching: isLoading, error, refetch } = query;
  useFailedRead(isLoading ? null : error, () => void refetch(), { isQuiet, isLoading });

  return query;
}
