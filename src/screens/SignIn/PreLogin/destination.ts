import { AUCTION_ACCOUNT_STATUS, DEALER_ACCOUNT_STATUS } from '#/core/vocabulary';
import type { UserAccountsInfo } from '#/features/session';

export type Destination =
  'newAgreement' | 'home' | 'auctions' | 'hibernated' | 'accountSelection' | 'accountKind';

/** Where a user goes who acts for no agency. `isStaff`: the e-mail belongs to the marketplace's own staff. */
export function destinationOf(accounts: UserAccountsInfo | undefined, isStaff: boolean): Destination {
  if (accounts?.agent_profile_exists) {
    const { auction_profile: auction, auto_agent: dealer } = accounts;
    const hasActiveAuction = auction?.status === AUCTION_ACCOUNT_STATUS.ACTIVE;
    const signedAgreement = auction?.active_agreement_code;

    // The newer agreement comes before everything else, also for a dealer who would go home.
    if (hasActiveAuction && signedAgreement && signedAgreement !== auction.latest_auction_agreement_version) {
      return 'newAgreement';
    }
    if (accounts.is_active_auto_agent) return 'home';
    if (hasActiveAuction) return 'auctions';
    if (dealer?.status === DEALER_ACCOUNT_STATUS.ACTIVE || dealer?.status === '') return 'hibernated';
  }
  return isStaff ? 'accountSelection' : 'accountKind';
}
