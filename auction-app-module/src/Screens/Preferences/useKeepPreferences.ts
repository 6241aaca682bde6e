import { useQueryClient } from '@tanstack/react-query';
import type { BuyingPreference } from '../../Records/BuyingPreference';
import { auctionQueryKey } from '../../Requests/useAuctionQuery';
import { useAuctionStore } from '../../State/hooks';
import { setUser } from '../../State/userState';

export const LISTING_KEY = ['preferences listing'];

/** Hands the preferences that a change has answered with to the user's record and to the list. */
export function useKeepPreferences() {
  const store = useAuctionStore();
  const queryClient = useQueryClient();
  return async (preferences: BuyingPreference[] | undefined) => {
    const { user } = store.getState().user;
    if (!user) return;
    const queryKey = auctionQueryKey(user.id, LISTING_KEY);
    if (!preferences) return void queryClient.invalidateQueries({ queryKey });

    store.dispatch(setUser({ ...user, preferences }));
    // A refresh that began before the change would undo it on the screen.
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData<object>(queryKey, listing => listing && { ...listing, preferences });
  };
}
