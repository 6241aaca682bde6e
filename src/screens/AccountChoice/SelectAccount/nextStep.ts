import type { ScreenKey } from '#/core/routes';
import {
  ACCOUNT_TYPES,
  type AccountType,
  AUCTION_ACCOUNT_STATUS,
  DEALER_ACCOUNT_STATUS,
} from '#/core/vocabulary';
import { auctionSetupScreen, type UserAccountsInfo } from '#/features/session';

/** A screen, and whether the user may come back from it. */
export type Step = [way: 'open' | 'resetTo', screen: ScreenKey];

/** Where somebody goes on who wants an account of this kind. */
export function nextStep(accounts: UserAccountsInfo, kind: AccountType): Step {
  if (!accounts.agent_profile_exists) return ['open', 'SetupAccountScreen'];
  if (accounts.auto_agent?.document_status?.remaining?.length) return ['open', 'DocumentUploadScreen'];
  return kind === ACCOUNT_TYPES.DEALER_ACCOUNT ? dealerStep(accounts) : auctionStep(accounts);
}

function dealerStep({ is_active_auto_agent, auto_agent }: UserAccountsInfo): Step {
  if (is_active_auto_agent) return ['resetTo', 'AccountSelection'];
  switch (auto_agent?.status) {
    case DEALER_ACCOUNT_STATUS.REJECTED:
      return ['resetTo', 'SetupAccountRejectScreen'];
    case DEALER_ACCOUNT_STATUS.VERIFICATION_PENDING:
      return ['resetTo', 'SetupAccountReviewScreen'];
    default:
      return ['open', 'DocumentUploadScreen'];
  }
}

const outcomes: ScreenKey[] = ['SetupAccountRejectScreen', 'SetupAccountReviewScreen'];

export function auctionStep({ auction_profile }: Pick<UserAccountsInfo, 'auction_profile'>): Step {
  const status = auction_profile?.status;
  if (status === AUCTION_ACCOUNT_STATUS.ACTIVE) return ['open', 'AuctionTabs'];
  const screen = auctionSetupScreen(status);
  return [outcomes.includes(screen) ? 'resetTo' : 'open', screen];
}
