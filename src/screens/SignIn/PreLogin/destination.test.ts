/*
 * Checks in two tables where a session begins. The first varies the accounts of someone who works
 * for no agency, and runs each case again as staff. The second varies what is known about the user
 * before the accounts decide.
 */
import { RequestError } from '@sellvane/platform/requests/RequestError';
import type { AuctionProfile, UserAccountsInfo } from '#/features/session';
import { type Destination, destinationOf, type KnownUser } from './destination';

/**
 * By default the signed version equals the latest, so no new agreement is due. 'v3' makes one due
 * as long as the status is active, and null stands for never having signed.
 */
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
  // hasNoAgency gets each case past the choice of an agency. The accounts are spread last, so the
  // first case can set agent_profile_exists back to false.
  const user = { accounts: { agent_profile_exists: true, ...accounts }, hasNoAgency: true };
  expect(destinationOf(user)).toBe(destination);
  // Being staff changes only the last fallback; a destination found from the accounts stays the
  // same.
  expect(destinationOf({ ...user, isStaff: true })).toBe(
    destination === 'accountKind' ? 'accountSelection' : destination,
  );
});

const rental: UserAccountsInfo = { is_rental_agent: true };
const asleep = new RequestError('hibernated');
const unknown = new RequestError('trouble');

// A sleeping agency still leads an employee to the choice of another, but any other failure does
// not. In the last case isMotorsAgent skips the checks of failure and agencies, and without
// accounts only isStaff is left to decide.
test.each<[string, KnownUser, Destination]>([
  ['whose agencies are not known yet', {}, 'agencies'],
  ['who rents cars out', { accounts: rental }, 'rentalHome'],
  ['whose chosen agency rents cars out', { accounts: rental, isEmployee: true }, 'agencies'],
  ['whose chosen agency sleeps', { failure: asleep, isEmployee: true }, 'agencies'],
  ['who is asleep', { failure: asleep }, 'failure'],
  ['whom nobody knows', { failure: unknown, isEmployee: true }, 'failure'],
  ['whose agencies are gone', { isEmployee: true, hasNoAgency: true }, 'blocker'],
  [
    'of the staff, whatever is known',
    { isMotorsAgent: true, failure: unknown, isStaff: true },
    'accountSelection',
  ],
])('someone %s', (_, user, destination) => {
  expect(destinationOf(user)).toBe(destination);
});
