/*
 * Draws a lead as a phone card and as an opened modal while `fetchNext` is mocked, so the answers
 * and their timing are set by the tests. The first test compares the texts of a sale and a rental.
 * The second runs on fake timers, holds the listing's answer back for 15 seconds and looks at the
 * modal shortly before and after it arrives.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fetchNext } from '#/core/client/fetchNext';
import type { Lead } from '#/features/leads/lead';
import { renderWithProviders } from '#test/renderWithProviders';
import { LeadDetails } from './Details';
import { LeadRow } from './List/LeadRow';

jest.mock('#/core/client/fetchNext');

const lead: Lead = {
  lead_id: 1,
  listing_uuid: 'a-1',
  user_first_name: 'omar',
  user_last_name: 'haddad',
  user_email: 'omar@mail.example',
  year: 2021,
  listing_price: '219000',
  is_sms_lead: '1',
};

test.each([
  [false, ['SMS', '219,000']],
  [true, ['SMS', '2021', '0']],
])('a phone draws the card (rental: %s)', async (isRental, texts) => {
  await renderWithProviders(
    <LeadRow lead={lead} isRental={isRental} read={false} isLarge={false} hasRule onPress={jest.fn()} />,
  );
  for (const text of texts) expect(screen.getAllByText(text)).not.toHaveLength(0);
  // The currency label is drawn once on a sale card and not at all on a rental card.
  expect(screen.queryAllByText('AED')).toHaveLength(isRental ? 0 : 1);
});

test('in the modal a lead has its own title, and a slow listing is never called deleted', async () => {
  jest.useFakeTimers();
  const listing = { id: 'a-1', legacy_id: 7, make: 'Toyota' };
  const history = { leads: [{ _id: 'h', _source: { lead_type: 'pigeon' } }] };
  // The address decides the answer: the leads history comes at once, while anything else gets the
  // listing after 15 seconds.
  jest
    .mocked(fetchNext)
    .mockImplementation(async address =>
      (await address).includes('/leads/')
        ? history
        : new Promise(answer => setTimeout(answer, 15_000, listing)),
    );
  await renderWithProviders(<LeadDetails lead={lead} isModalView />);
  const spinners = () => screen.root.findAllByType('ActivityIndicator' as never).length;

  await act(() => jest.advanceTimersByTimeAsync(14_000));
  expect(screen.getByText('Unregistered User viewed your phone number')).toBeTruthy();
  // The history below must not jump before the car is there.
  expect(spinners()).toBe(1);
  // At 14 seconds the listing is still on its way, so a missing car must read as loading and not
  // as deleted. Two more seconds pass the 15-second mark.
  expect(screen.queryByText('This listing has been deleted')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(spinners()).toBe(0);
  expect(screen.getByText('Toyota')).toBeTruthy();

  expect(screen.getByText('Omar Haddad')).toBeTruthy();
  await fireEvent.press(screen.getByTestId('more-btn-dpv'));
  expect(screen.getByText('omar@mail.example')).toBeTruthy();
});
