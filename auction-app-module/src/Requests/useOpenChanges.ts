import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useAuctionUser } from '../State/hooks';
import { watchChanges } from './changes';

// The host calls this from its start on, when the screens are not loaded yet.
const load = () => import('./openChanges');

/**
 * Finds out what became of changes that have got no answer, also of those that an earlier run of the app has left, and
 * tells of them wherever the bidder is by then.
 */
export function useOpenAuctionChanges() {
  const queryClient = useQueryClient();
  const userId = useAuctionUser()?.id;
  useEffect(() => {
    if (userId === undefined) return undefined;
    return watchChanges(
      async () => (await load()).changeKinds,
      made => {
        void queryClient.invalidateQueries({ queryKey: ['auctions'] });
        void load().then(({ tellLateSuccess }) => tellLateSuccess(made));
      },
    );
  }, [queryClient, userId]);
}
