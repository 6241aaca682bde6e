/*
 * Replays taps and typed texts on a picker that opens with the last 30 days, then checks the dates
 * that result and whether periodOf lets them be saved. The valid range and the opening choice hang
 * on one fixed moment, so the clock plays no part. The last tests take shapeTypedText by itself,
 * with the text before and after a change.
 */
import { daysOf, rangeOf } from '#/core/format';
import { afterTap, afterTyping, type Choice, choiceOf, type End, periodOf } from './choice';
import { datePickerFormatter, shapeTypedText } from './typed/typedDates';

const now = new Date(2024, 4, 15, 14, 30);
/** 15 February to 15 May. */
const validRange = rangeOf({ days: 90 }, now);
/** 15 April to 15 May. */
const opened = choiceOf({ days: 30 }, now);

/** A day of May that is tapped, or a text that is typed. */
type Step = number | [End, string];

/**
 * Each step works on what the one before it left. The opening choice has both ends, so a first tap
 * begins anew: [3, 9] gives 3 May alone, then 3 to 9 May.
 */
const after = (steps: Step[]) =>
  steps.reduce<Choice>(
    (choice, step) =>
      typeof step === 'number'
        ? afterTap(choice, new Date(2024, 4, step))
        : afterTyping(choice, ...step, validRange),
    opened,
  );
/**
 * A missing end is written as nothing, so "05/03/2024-" is a range that has only begun.
 */
const written = ({ startDate, endDate }: Choice) =>
  `${datePickerFormatter(startDate)}-${datePickerFormatter(endDate)}`;
const start = (text: string): Step => ['startDate', text];
const end = (text: string): Step => ['endDate', text];

// An untouched quick range is saved as its number of days, not as dates, so the day on which it is
// read decides where it lies: 30 days back from 10 January 2024 is 11 December 2023.
test.each([
  [new Date(2024, 2, 31, 23, 59), '2024-03-01', '2024-03-31'],
  [new Date(2024, 2, 1), '2024-01-31', '2024-03-01'],
  [new Date(2024, 0, 10, 8), '2023-12-11', '2024-01-10'],
])('the last 30 days are counted from %s when they are asked for then', (today, startDate, endDate) => {
  expect(daysOf(periodOf(opened)!, today)).toEqual({ startDate, endDate });
});

// In the case of the end that was too early, 10 March lies before the opening start of 15 April
// and waits as a mistake. Once 1 March is taken as the start, the waiting text is read again and
// fits.
test.each<[string, Step[], string]>([
  ['two taps', [3, 9], '05/03/2024-05/09/2024'],
  ['a tap before the start moves it', [9, 3, 5], '05/03/2024-05/05/2024'],
  ['a third tap begins anew', [1, 2, 8, 10], '05/08/2024-05/10/2024'],
  [
    'the first and the last day that are allowed',
    [start('02/15/2024'), end('05/15/2024')],
    '02/15/2024-05/15/2024',
  ],
  ['a single day can be typed', [3, end('05/03/2024')], '05/03/2024-05/03/2024'],
  ['a day past the end of its month rolls over', [start('02/30/2024')], '03/01/2024-05/15/2024'],
  [
    'an end that was too early joins an earlier start',
    [end('03/10/2024'), start('03/01/2024')],
    '03/01/2024-03/10/2024',
  ],
  [
    'a start that was too late joins a later end',
    [1, 2, start('05/10/2024'), end('05/12/2024')],
    '05/10/2024-05/12/2024',
  ],
  ['taps leave a typed mistake behind', [start('13'), 3, 9], '05/03/2024-05/09/2024'],
])('%s: can be saved, as no quick range', (_, steps, range) => {
  const choice = after(steps);
  expect(written(choice)).toBe(range);
  // The number of days must be gone by now, or periodOf would return that instead of the dates.
  expect(periodOf(choice)).toEqual({ startDate: choice.startDate, endDate: choice.endDate });
});

// Each case lacks an end or still holds a mistake. A second tap on the 3rd is not later than the
// start, so it begins again. In the last case a start of 10 May is refused against 2 May, and the
// new end of 5 May is still too early for it.
test.each<[Step[], string]>([
  [[3], '05/03/2024-'],
  [[3, 3], '05/03/2024-'],
  [[start('01/01/2024'), end('05/01/2024')], '04/15/2024-05/01/2024'],
  [[1, 2, start('05/10/2024'), end('05/05/2024')], '05/01/2024-05/05/2024'],
])('%j cannot be saved yet', (steps, range) => {
  expect(written(after(steps))).toBe(range);
  expect(periodOf(after(steps))).toBeUndefined();
});

// "03/05/202" has all its parts and reads as the year 202, so it fails on the valid range and not
// on the format.
test.each<[End, string, string]>([
  ['startDate', '', 'notAccordingToDateFormat'],
  ['startDate', '03/05/', 'notAccordingToDateFormat'],
  ['startDate', '3/5/2024', 'notAccordingToDateFormat'],
  ['startDate', '03-05-2024', 'notAccordingToDateFormat'],
  ['startDate', '00/05/2024', 'notAccordingToDateFormat'],
  ['startDate', '03/05/202', 'mustBeBetween'],
  ['startDate', '02/14/2024', 'mustBeBetween'],
  ['endDate', '05/16/2024', 'mustBeBetween'],
  ['endDate', '04/14/2024', 'endDateGreater'],
])('%s "%s" is refused with %s, and the range stays', (field, text, reason) => {
  expect(after([[field, text]])).toEqual({ ...opened, mistakes: { [field]: { text, reason } } });
});

test('a start after the end is refused', () => {
  expect(after([1, 2, start('05/03/2024')]).mistakes.startDate?.reason).toBe('startDateLower');
});

test('slashes come by themselves while digits are typed', () => {
  let text = '';
  const shown = [...'03052024'].map(digit => (text = shapeTypedText(text + digit, text)));
  expect(shown).toEqual(['0', '03/', '03/0', '03/05/', '03/05/2', '03/05/20', '03/05/202', '03/05/2024']);
});

// A text that got shorter counts as deleting, so "03" does not get its slash back. A full date
// ignores an added digit, but a different date pasted over it is taken.
test.each([
  ['03/', '03//', '03/'],
  ['03/', '03', '03'],
  ['3/5/202', '3/5/2024', '3/5/2024'],
  ['', ' 03.05.2024 ', '03/05/2024'],
  ['03/0', '03/0٥', '03/05/'],
  ['', '0305202499', '03/05/2024'],
  ['03/05/2024', '033/05/2024', '03/05/2024'],
  ['03/05/2024', '03/05/20249', '03/05/2024'],
  ['03/05/2024', '12/05/2026 10:30', '12/05/2026'],
  ['03/05/2024', '03/05/2026 10:30', '03/05/2026'],
])('"%s" changed to "%s" reads "%s"', (before, typed, shown) => {
  expect(shapeTypedText(typed, before)).toBe(shown);
});
