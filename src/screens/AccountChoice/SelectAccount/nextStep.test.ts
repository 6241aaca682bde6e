import type { AccountType } from '#/core/vocabulary';
import type { UserAccountsInfo } from '#/features/session';
import { nextStep } from './nextStep';

const dealer = (status: string, remaining: string[] = []): UserAccountsInfo => ({
  auto_agent: { status, document_status: { remaining } },
});
const auction = (status: string): UserAccountsInfo => ({
  ...dealer('inactive'),
  auction_profile: { status },
});

test.each<[string, UserAccountsInfo, AccountType, string]>([
  [
    'nobody yet',
    { ...auction('active'), agent_profile_exists: false },
    'auction_account',
    'open SetupAccountScreen',
  ],
  [
    'documents missing',
    { ...dealer('rejected', ['TL']), auction_profile: { status: 'active' } },
    'auction_account',
    'open DocumentUploadScreen',
  ],
  [
    'activated meanwhile',
    { ...dealer('active'), is_active_auto_agent: true },
    'dealer_account',
    'resetTo AccountSelection',
  ],
  ['rejected', dealer('rejected'), 'dealer_account', 'resetTo SetupAccountRejectScreen'],
  ['under review', dealer('verification_pending'), 'dealer_account', 'resetTo SetupAccountReviewScreen'],
  ['not applied yet', dealer('inactive'), 'dealer_account', 'open DocumentUploadScreen'],
  ['a bidder', auction('active'), 'auction_account', 'open AuctionTabs'],
  ['deposit open', auction('payment_pending'), 'auction_account', 'open PaymentPendingScreen'],
  ['no bidder', auction('rejected'), 'auction_account', 'resetTo SetupAccountRejectScreen'],
  [
    'deposit under review',
    auction('verification_pending'),
    'auction_account',
    'resetTo SetupAccountReviewScreen',
  ],
  ['agreement open', auction('sign_pending'), 'auction_account', 'open GetApprovedAuctionScreen'],
  ['an active dealer only', dealer('active'), 'auction_account', 'open GetApprovedAuctionScreen'],
])('%s', (_, accounts, kind, expected) => {
  expect(nextStep({ agent_profile_exists: true, ...accounts }, kind).join(' ')).toBe(expected);
});
