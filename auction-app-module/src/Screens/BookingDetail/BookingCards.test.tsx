/*
 * Sends raw bookings through readBooking, draws them and compares every text on the screen in
 * order, so a card too many fails a case just as a missing one does.
 */
import { screen } from '@testing-library/react-native';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { readBooking } from '../../Records/Booking';
import { BookingCards } from './BookingCards';

const proof = { file_name: 'slip.jpg' };

// The two cases with proofs differ only in payment_proof: without it, the list in payment_proofs
// draws nothing.
test.each<[object, string[]]>([
  [{ amount: null, reference_number: 0, crm_payments: [], longitude: '', created_at: 'soon' }, []],
  [{ amount: 0, offer: { bid_amount: 61500 } }, ['PRICE INFO', 'Highest Offer', 'AED 61,500']],
  [{ payment_proofs: [proof] }, []],
  [{ payment_proof: proof, payment_proofs: [proof] }, ['PAYMENT PROOF', 'slip.jpg']],
  [{ bidder: { name: '', email: 'omar@example.com' } }, ['BIDDER DETAILS', 'omar@example.com']],
  [{ bidder: { name: 'omar' } }, ['BIDDER DETAILS', 'O', 'omar']],
  [{ created_at: '2024-02-14T20:46:15' }, ['Created At', '08:46 Pm, Feb 14, 2024']],
])('a booking of %j shows %j and no more', (sent, texts) => {
  renderInAuctions(<BookingCards booking={readBooking({ id: 1, ...sent })!} />);
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});
