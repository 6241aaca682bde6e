import { fireEvent, screen } from '@testing-library/react-native';
import { fakeBackOffice } from '../../../test/fakeBackOffice';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { CarBooking } from '.';

jest.mock('../../Navigation/params', () => ({ useParams: () => ({ auctionWonOfferId: '9' }) }));

const line = (id: number, service_type: string) => ({
  id,
  name: null,
  price: null,
  booking_service: { service_type },
});
const answerWith = (offer: object | null) =>
  fakeBackOffice({ 'api/auction/offers/9': () => ({ body: { offer } }) });

it.each([
  ['no offer', null, 'Oops something went wrong!'],
  ['an offer without fees', { id: 9 }, 'No Service Expense Added'],
])('tells of an answer with %s', async (_, offer, text) => {
  answerWith(offer);
  renderInAuctions(<CarBooking />);
  await screen.findByText(text);
});

it('does not wait for ever when the sign-on has failed', () => {
  renderInAuctions(<CarBooking />, { user: null });
  screen.getByText('Oops something went wrong!');
});

it('draws an offer that is full of gaps', async () => {
  answerWith({
    id: 9,
    inventory: null,
    booking_expenses: [line(1, 'fixed'), null, line(2, 'door_step_delivery')],
  });
  renderInAuctions(<CarBooking />);
  expect(await screen.findByTestId('booking-total')).toHaveTextContent('AED 0');
  for (const id of ['booking-step-2', 'booking-pick_up_delivery', 'booking-door_step_delivery']) {
    expect(screen.queryByText(/null|undefined|NaN|false/)).toBeNull();
    fireEvent.press(screen.getByTestId(id));
  }
  screen.getByText('Delivery Location');
});
