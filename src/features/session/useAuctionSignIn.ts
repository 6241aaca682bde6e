import {
  ConfigManager,
  getAuctionIdentity,
  hasSessionOf,
  useHandleAuctionLogin,
  usePerformLogout,
} from 'auction-app-module';
import { getUserDetails } from '#/core/client';
import { useSite } from '#/core/site';
import { useShowToast } from '#/core/state/toastState';
import { getCurrentAccount } from '#/core/storage';
import { mayBidFor } from './permissions';

interface Options {
  /** For who opens the auctions next: a sign-on that is there will do, and their screens wait for a late one. */
  onlyIfMissing?: boolean;
  /** Nobody has asked for the auctions yet, so nobody is told that they are shut. */
  isAhead?: boolean;
}

/**
 * Signs in to the auctions as whoever this session acts for. Every way into the auctions comes through here and goes on
 * only when the answer is yes. No means that the way is shut, never that the sign-in has failed: the auctions tell that.
 */
export function useAuctionSignIn() {
  const handleAuctionLogin = useHandleAuctionLogin();
  const endAuctionSession = usePerformLogout();
  const showToast = useShowToast();
  const { siteExtension } = useSite();

  return async ({ onlyIfMissing = false, isAhead = false }: Options = {}) => {
    const user = (await getUserDetails())?.user_data;
    const hasAuctions = await ConfigManager.hasAuctions();
    // Last, so that nobody is signed in for an agency that was left meanwhile.
    const account = getCurrentAccount();

    if (!hasAuctions || !mayBidFor(account)) {
      await endAuctionSession();
      if (!isAhead) showToast('warning', hasAuctions ? 'not_allow_action' : 'no_auctions_here');
      return false;
    }
    if (!user?.user_id) return true;
    const identity = getAuctionIdentity(account, { user_id: user.user_id, email: user.email ?? '' });
    const signOn = () => handleAuctionLogin(identity.externalId, identity.email, siteExtension);
    if (!onlyIfMissing) await signOn();
    else if (!hasSessionOf(identity.externalId)) void signOn();
    return true;
  };
}
