/** @jest-environment ./test/zoneEnvironment.js */
import { prepareSlotsToDisplay } from './days';

declare const setTimeZone: (zone?: string) => void;
afterEach(() => setTimeZone());

test.each(['Asia/Dubai', 'America/Los_Angeles', 'Pacific/Kiritimati'])(
  'in %s a short week is put in order and filled with days that cannot be had',
  zone => {
    setTimeZone(zone);
    const days = prepareSlotsToDisplay({
      '2026-10-30': {},
      '2026-10-28': { booked: true },
      '2026-10-29': {},
    });
    expect(days.map(({ date, booked }) => `${date.slice(5)}${booked ? '' : ' free'}`)).toEqual([
      '10-28',
      '10-29 free',
      '10-30 free',
      '10-31',
      '11-01',
      '11-02',
      '11-03',
    ]);
  },
);

test.each([0, 8])('%i days stay as many', count => {
  const slots = Object.fromEntries(Array.from({ length: count }, (_, day) => [`2026-03-1${day}`, {}]));
  expect(prepareSlotsToDisplay(slots)).toHaveLength(count);
});
