/*
 * Lists the places for a photographer's visit and works out which of three fixed daily slots are
 * still free at one of them.
 */
import { dateTime, DAY, dayOf } from '../world/dates';

/**
 * The key comes from the English name: "Al Barsha" becomes "al-barsha". Renaming a place therefore
 * changes its key too.
 */
const place = (name_en: string, name_ar: string) => ({
  key: name_en.toLowerCase().replaceAll(' ', '-'),
  name_en,
  name_ar,
});

export const BRANCH = place('Al Quoz Industrial Area 3', 'القوز الصناعية 3');

export const CITIES = [
  {
    ...place('Dubai', 'دبي'),
    areas: [
      place('Al Awir', 'العوير'),
      place('Deira', 'ديرة'),
      place('Al Barsha', 'البرشاء'),
      place('Ras Al Khor', 'رأس الخور'),
    ],
  },
  {
    ...place('Sharjah', 'الشارقة'),
    areas: [place('Souq Al Haraj', 'سوق الحراج'), place('Abu Shagara', 'أبو شغارة')],
  },
  {
    ...place('Abu Dhabi', 'أبوظبي'),
    areas: [place('Musaffah', 'مصفح'), place('Motor World', 'موتور وورلد')],
  },
];

export const CARS_OF_A_BOOKING = { least: 2, most: 15 };

const SLOTS = [
  ['09:00', '11:00'],
  ['11:30', '13:30'],
  ['15:00', '17:00'],
] as const;

export type Visit = { location: string; timeslot: string };

/** The free slots of a place on the six days from tomorrow. `location` is its name as a booking gives it. */
export function scheduleOf(location: string, visits: Visit[], now: number) {
  // A visit blocks a slot only when both texts match exactly, so a booking must store its timeslot
  // just as `timeOf` writes it.
  const isFree = ({ start_time }: { start_time: string }) =>
    !visits.some(visit => visit.location === location && visit.timeslot === start_time);
  const days = [1, 2, 3, 4, 5, 6].map(ahead => dayOf(now + ahead * DAY));
  // The slots are Gulf wall-clock times, whatever zone the machine runs in: 09:00 is 05:00 UTC.
  const timeOf = (day: string, time: string) => dateTime(Date.parse(`${day}T${time}+04:00`));
  const slotsOf = (day: string) =>
    SLOTS.map(([start, end]) => ({ start_time: timeOf(day, start), end_time: timeOf(day, end) }));
  // A fully booked day keeps its key, with an empty list.
  return Object.fromEntries(days.map(day => [day, slotsOf(day).filter(isFree)]));
}
