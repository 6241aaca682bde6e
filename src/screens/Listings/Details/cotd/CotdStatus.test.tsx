/*
 * Checks the car-of-the-day status in three steps: which lines each state draws, how a question to
 * the back end recovers from a refusal, and where the link leads. `draw` renders a Kia Rio with
 * the given fields for a dealer with the given package and rights. Navigation is mocked and the
 * back end faked, so a test can hold an answer back and look at the screen meanwhile.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { translate } from '#/core/texts';
import type { Listing } from '#/features/listings';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { CotdStatus } from './CotdStatus';

/**
 * Jest moves `jest.mock` above the other statements and lets its factory use outer variables only
 * if their names begin with `mock`. The variable is read when `useRoutes` is called, by which time
 * it is set.
 */
const mockOpen = jest.fn();
jest.mock('#/core/routes/useRoutes', () => ({ useRoutes: () => ({ open: mockOpen }) }));

/**
 * The case's fields are spread last, so they can replace the basic ones.
 */
const draw = (fields: Partial<Listing>, { isOnePackage = false, rights = ['*'] } = {}) =>
  renderWithProviders(
    <CotdStatus listing={{ id: 'a-1', legacy_id: 1, make: 'Kia', model: 'Rio', ...fields }} />,
    {
      auth: { currentPermissions: rights, packageInfo: { migrated_to_onepackage: isOnePackage } },
    },
  );

const ACTIVE = 'This listing is live as Car of the Day today.';
const ONE = 'This listing has been scheduled as Car of the Day on 12 Mar 2026';
/**
 * Called without days it gives a listing that is marked as booked but has an empty list.
 */
const booked = (...days: string[]) => ({ is_cotd_booked: true, cotd_booked_slots: days });

// Each row pairs a listing's fields with the complete set of lines expected for them.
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
  [
    { is_cotd_eligible: true, can_be_cotd: false, ...booked() },
    ['There are no slots available for booking this week.'],
  ],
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
  // The pattern matches texts with some character other than a bullet. The bullets themselves are
  // not counted, and a surplus line fails the case.
  expect(screen.getAllByText(/[^•]/)).toHaveLength(lines.length);
});

const FREE = 'This listing is eligible to be marked as Car of the Day';
const TAKEN = 'There are no slots available for booking this week.';

test.each([
  ['a free day', { can_be_cotd: true }, FREE],
  ['none', { can_be_cotd: false }, TAKEN],
])('where the record is silent, the back end tells of %s, at the second try', async (_, answer, text) => {
  await signInDealer();
  const { calls } = fakeMarketplace();
  // Without `can_be_cotd` the record does not say whether a day is free, so the component has to
  // ask.
  const { store } = draw({ is_cotd_eligible: true });
  // Waits until the given number of requests has gone out, makes sure that neither claim is on the
  // screen while the last one is open, and then answers it.
  const isAnswered = async (times: number, status: number, body: object) => {
    await waitFor(() => expect(calls).toHaveLength(times));
    for (const claim of [FREE, TAKEN]) expect(screen.queryByText(claim)).toBeNull();
    await act(async () => calls.at(-1)!.answer(status, body));
  };
  // The agency has taken the right away: nobody is signed out for a look at a car.
  await isAnswered(1, 403, { error_code: 40002 });
  const tryAgain = await screen.findByTestId('load-again-btn');
  expect(store.getState().toastState.toastMsg).toBe(translate('generic_error'));
  // The press sends the second request, whose answer decides the final line.
  fireEvent.press(tryAgain);
  await isAnswered(2, 200, answer);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

const DELETE = 'dealer-delete-listings';
const booking = { listing_id: 'a-1', source: 'DPV', car_make: 'Kia', car_model: 'Rio' };

// The last column lists the expected navigation calls. A dealer with one package gets there only
// after confirming the quote, which adds its 3 required and 9 total credits to the parameters.
test.each([
  ['at once', {}, true, [['CotdBooking', booking]]],
  [
    'with one package after the quote',
    { isOnePackage: true },
    true,
    [['CotdBooking', { ...booking, requiredCredits: 3, totalCredits: 9 }]],
  ],
  ['not without the right', { rights: [DELETE] }, undefined, []],
])('the link leads to the booking: %s', async (_, dealer, can_be_cotd, opened) => {
  // The mock is shared by the cases, so calls from the previous one would be counted too.
  mockOpen.mockClear();
  const { store } = draw({ is_cotd_eligible: true, can_be_cotd }, dealer);
  await fireEvent.press(screen.getByTestId('cotd-link'));
  const creditsData = { requiredCredits: 3, totalCredits: 9, listingBreakdown: [] };
  // Confirms the quote if a dialog is open. Without a payload the optional chaining skips the
  // call, so the same steps serve all the cases.
  await store.getState().opsDialogState.opsDialogPayload?.onConfirm({ isAutoVas: false, creditsData });
  expect(mockOpen.mock.calls).toEqual(opened);
});
