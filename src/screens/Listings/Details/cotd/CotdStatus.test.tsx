import { fireEvent, screen } from '@testing-library/react-native';
import type { Listing } from '#/features/listings';
import { renderWithProviders } from '#test/renderWithProviders';
import { CotdStatus } from './CotdStatus';

const mockOpen = jest.fn();
jest.mock('#/core/routes/useRoutes', () => ({ useRoutes: () => ({ open: mockOpen }) }));

const draw = (fields: Partial<Listing>, { isOnePackage = false, rights = ['*'] } = {}) =>
  renderWithProviders(
    <CotdStatus listing={{ id: 'a-1', legacy_id: 1, make: 'Kia', model: 'Rio', ...fields }} />,
    {
      auth: { currentPermissions: rights, packageInfo: { migrated_to_onepackage: isOnePackage } },
    },
  );

const ACTIVE = 'This listing is live as Car of the Day today.';
const ONE = 'This listing has been scheduled as Car of the Day on 12 Mar 2026';
const booked = (...days: string[]) => ({ is_cotd_booked: true, cotd_booked_slots: days });

test.each<[Partial<Listing>, string[]]>([
  [{ is_cotd_active: true }, [ACTIVE]],
  [
    { is_cotd_active: true, ...booked('2026-03-12', '2026-03-10') },
    [
      ACTIVE,
      'This listing has also been scheduled as Car of the Day on the following dates:',
      '12 Mar 2026',
      '10 Mar 2026',
    ],
  ],
  [booked('2026-03-12'), [ONE]],
  // Booked without a day.
  [{ is_cotd_active: true, ...booked() }, [ACTIVE]],
  [{ is_cotd_eligible: true, ...booked() }, ['There are no slots available for booking this week.']],
  [
    { is_cotd_eligible: true, can_be_cotd: true },
    ['This listing is eligible to be marked as Car of the Day'],
  ],
  [
    {},
    [
      'Listings must be under 300,000 km, 2005 or newer and be within the market price to be eligible for Car of the Day.',
    ],
  ],
])('%j', async (fields, lines) => {
  await draw(fields);
  for (const line of lines) expect(screen.getByText(line)).toBeOnTheScreen();
  expect(screen.getAllByText(/[^•]/)).toHaveLength(lines.length);
});

const booking = { listing_id: 'a-1', source: 'DPV', car_make: 'Kia', car_model: 'Rio' };

test.each([
  ['at once', {}, [['CotdBooking', booking]]],
  [
    'with one package after the quote',
    { isOnePackage: true },
    [['CotdBooking', { ...booking, requiredCredits: 3, totalCredits: 9 }]],
  ],
  ['not without the right', { rights: ['dealer-delete-listings'] }, []],
])('the link leads to the booking: %s', async (_, dealer, opened) => {
  mockOpen.mockClear();
  const { store } = draw({ is_cotd_eligible: true, can_be_cotd: true }, dealer);
  await fireEvent.press(screen.getByTestId('cotd-link'));
  const creditsData = { requiredCredits: 3, totalCredits: 9, listingBreakdown: [] };
  await store.getState().opsDialogState.opsDialogPayload?.onConfirm({ isAutoVas: false, creditsData });
  expect(mockOpen.mock.calls).toEqual(opened);
});
