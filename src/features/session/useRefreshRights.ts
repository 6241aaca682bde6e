import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { isLate, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { permissionError } from '#/core/client';
import { endsSession, useApiErrorHandler } from '#/core/requests';
import { deregisterUserToMoEngage } from '#/core/services/push';
import { useAppStore } from '#/core/state/hooks';
import { type AgentAccount, sessionMark } from '#/core/storage';
import { fetchAccount } from './accountsApi';
import { setCurrentAccountAsync } from './authState';
import { mayBidFor, rightsOf } from './permissions';
import { useAuctionSignIn } from './useAuctionSignIn';

/**
 * Asks anew what an agency lets its employee do; the rights come with the list of agencies alone. Without the right to
 * the auctions their session ends, and so does the whole session of somebody who no longer works there. Nobody hears of
 * any other failure: it resolves to false, and is worth another try.
 */
export function useRefreshRights() {
  const { dispatch, getState } = useAppStore();
  const signInToAuctions = useAuctionSignIn();
  const { handleError } = useApiErrorHandler();

  const refreshRights = async () => {
    const { currentAccount } = getState().authState;
    if (!currentAccount.agent_user_id) return;
    const account = await unlessLate(() => fetchAccount(currentAccount as AgentAccount), sessionMark);
    if (!account) throw permissionError();
    dispatch(setCurrentAccountAsync(account));
    if (rightsOf(account).length === 0) deregisterUserToMoEngage();
    if (!mayBidFor(account)) await signInToAuctions({ isAhead: true });
  };

  return async () => {
    try {
      await refreshRights();
      return true;
    } catch (failure) {
      if (endsSession(failure)) handleError(failure);
      return endsSession(failure) || isLate(failure);
    }
  };
}

/** Does so after a long absence, whichever screen is open: a notification leads past home. */
export function useRefreshRightsOnReturn() {
  useNewStart(useRefreshRights());
}
