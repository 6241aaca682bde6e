import { act } from '@testing-library/react-native';
import type { PhotographyBookingDetails } from '#/core/utilities';
import { foundPurchases, VISIT } from '#/features/purchases';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { useBooking } from './useBooking';

const preferredDateTime = { date: '2026-03-11', time: { start_time: '09:00', end_time: '11:00' } };

test.each([
  ['as it is chosen now', '5', undefined],
  ['for fewer cars', '2', preferredDateTime],
])('an earlier try that is found %s', async (_, staticCars, earlierSlot) => {
  await signInDealer();
  fakeMarketplace();
  const details = { carsCount: { staticCars: '5' }, preferredDateTime, location: {} };
  const { result } = renderHookWithProviders(() => useBooking(details as PhotographyBookingDetails));
  const chosen = { carsCount: { staticCars }, preferredDateTime };
  act(() => foundPurchases.notify({ owner: '', kind: 'photographers', things: [VISIT], chosen }));
  expect(result.current.outcome).toEqual({ isBooked: true, earlierSlot });
});
