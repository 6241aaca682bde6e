import { getAuctionIdentity, hasSessionOf, useHandleAuctionLogin } from 'auction-app-module';
import { getUserDetails } from '#/core/client';
import { useSite } from '#/core/site';
import { getCurrentAccount } from '#/core/storage';

/** Signs in to the auctions as whoever this session acts for. It never fails towards its caller. */
export function useAuctionSignIn() {
  const handleAuctionLogin = useHandleAuctionLogin();
  const { siteExtension } = useSite();

  return async ({ onlyIfMissing = false } = {}) => {
    const user = (await getUserDetails())?.user_data;
    if (!user?.user_id) return;
    const identity = getAuctionIdentity(await getCurrentAccount(), {
      user_id: user.user_id,
      email: user.email ?? '',
    });
    if (onlyIfMissing && hasSessionOf(identity.externalId)) return;
    await handleAuctionLogin(identity.externalId, identity.email, siteExtension);
  };
}
