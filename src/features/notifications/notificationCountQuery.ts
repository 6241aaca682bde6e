import { useQueryClient } from '@tanstack/react-query';
import { sessionOwner } from '#/core/client';
import { STALE_TIME } from '#/core/queryClient';
import { useApiQuery } from '#/core/requests';
import { getUnreadNotificationCount } from './inboxApi';

const queryKey = ['notifications-count'];

export const useGetNotificationCountDataQuery = () =>
  useApiQuery({
    queryKey,
    queryFn: ({ signal }) => getUnreadNotificationCount(signal),
    staleTime: STALE_TIME,
    refetchOnWindowFocus: false,
    isQuiet: true,
  });

export function useInvalidatedNotificationCountDataQuery() {
  const queryClient = useQueryClient();
  return {
    /** Asks for the count again; the former one stays until the answer is there. */
    reset: () => queryClient.invalidateQueries({ queryKey }),
    /** Nothing is new any more. It goes into the cache, which would bring the old count back at the next start. */
    clear: () => {
      void queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData([...queryKey, sessionOwner()], 0);
    },
  };
}
