import { useAppStore } from '#/core/state/hooks';
import { fetchAccounts } from './accountsApi';
import { setCurrentAccountAsync } from './authState';
import { mayBidFor } from './permissions';
import { useAuctionSignIn } from './useAuctionSignIn';

/**
 * Asks anew what an agency lets its employee do; the rights come with the list of agencies alone. Without the right to
 * the auctions their session ends.
 */
export function useRefreshRights() {
  const { dispatch, getState } = useAppStore();
  const signInToAuctions = useAuctionSignIn();

  return async () => {
    const { agent_user_id, agent_name } = getState().authState.currentAccount;
    if (!agent_user_id) return;
    const { payload } = await fetchAccounts({ searchText: agent_name });
    const account = payload.find(agency => agency.agent_user_id === agent_user_id);
    if (!account) return;
    dispatch(setCurrentAccountAsync(account));
    if (!mayBidFor(account)) await signInToAuctions({ isAhead: true });
  };
}
