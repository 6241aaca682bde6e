import { kindOf } from '@sellvane/platform/requests/RequestError';
import { AUCTION_ACCOUNT_STATUS, DEALER_ACCOUNT_STATUS } from '#/core/vocabulary';
import type { UserAccountsInfo } from '#/features/session';

export type Destination =
  /** What the choice depends on could not be loaded. */
  | 'failure'
  /** The choice of an agency; who works for none goes on. */
  | 'agencies'
  | 'blocker'
  | 'rentalHome'
  | 'newAgreement'
  | 'home'
  | 'auctions'
  | 'hibernated'
  | 'accountSelection'
  | 'accountKind';

export interface KnownUser {
  accounts?: UserAccountsInfo;
  /** Why there are no accounts. */
  failure?: unknown;
  /** Has chosen an agency in an earlier run. The accounts are that agency's, and say nothing about the employee. */
  isEmployee?: boolean;
  /** Works for no agency. Unknown until the agencies were asked for. */
  hasNoAgency?: boolean;
  isMotorsAgent?: boolean;
  /** The e-mail belongs to the marketplace's own staff. */
  isStaff?: boolean;
}

/** Where a session begins. */
export function destinationOf(user: KnownUser): Destination {
  const { accounts, failure, isEmployee } = user;
  if (!user.isMotorsAgent) {
    // While the chosen agency sleeps, the employee may still choose another one.
    const mayChoose = isEmployee && kindOf(failure) === 'hibernated';
    if (failure && !mayChoose) return 'failure';
    if (accounts?.is_rental_agent && !isEmployee) return 'rentalHome';
    if (!user.hasNoAgency) return 'agencies';
    if (isEmployee) return 'blocker';
  }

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
  return user.isStaff ? 'accountSelection' : 'accountKind';
}
