import type { AuctionProfile, UserAccountsInfo } from '#/features/session';
import { destinationOf, type Destination } from './destination';

const auction = (status: string, signed: string | null = 'v4'): AuctionProfile => ({
  status,
  active_agreement_code: signed,
  latest_auction_agreement_version: 'v4',
});

test.each<[string, UserAccountsInfo, Destination]>([
  ['nobody yet', { agent_profile_exists: false, is_active_auto_agent: true }, 'accountKind'],
  ['an active dealer', { is_active_auto_agent: true, auction_profile: auction('active') }, 'home'],
  [
    'an active dealer with an older agreement',
    { is_active_auto_agent: true, auction_profile: auction('active', 'v3') },
    'newAgreement',
  ],
  [
    'an active dealer whose auction account is not active',
    { is_active_auto_agent: true, auction_profile: auction('payment_pending', 'v3') },
    'home',
  ],
  ['a bidder', { auto_agent: { status: 'active' }, auction_profile: auction('active') }, 'auctions'],
  ['a bidder who never signed', { auction_profile: auction('active', null) }, 'auctions'],
  ['an active record without an active dealer', { auto_agent: { status: 'active' } }, 'hibernated'],
  ['a record without a status', { auto_agent: { status: '' } }, 'hibernated'],
  ['an applicant under review', { auto_agent: { status: 'verification_pending' } }, 'accountKind'],
  ['a profile without a record', { auto_agent: null }, 'accountKind'],
])('%s', (_, accounts, destination) => {
  const record = { agent_profile_exists: true, ...accounts };
  expect(destinationOf(record, false)).toBe(destination);
  expect(destinationOf(record, true)).toBe(destination === 'accountKind' ? 'accountSelection' : destination);
});
