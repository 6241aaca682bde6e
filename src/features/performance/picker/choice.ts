import { type Period, type PeriodRange, rangeOf } from '#/core/format';
import { readTypedDate } from './typed/typedDates';

export type End = 'startDate' | 'endDate';

/** A typed text that was not taken, and the key of the text that says why. */
export interface Mistake {
  text: string;
  reason: 'notAccordingToDateFormat' | 'mustBeBetween' | 'startDateLower' | 'endDateGreater';
}

/** What the picker holds until it is saved. Every date stands at the start of its day. */
export interface Choice extends Partial<PeriodRange> {
  /** Of a quick range. */
  days?: number;
  mistakes: Partial<Record<End, Mistake>>;
}

export const choiceOf = (period: Period, today: Date): Choice => ({
  ...period,
  ...rangeOf(period, today),
  mistakes: {},
});

/** The period that may be saved: it has both its ends, and no field shows a mistake. */
export function periodOf({ days, startDate, endDate, mistakes }: Choice): Period | undefined {
  if (!startDate || !endDate || mistakes.startDate || mistakes.endDate) return undefined;
  return days ? { days } : { startDate, endDate };
}

export const isWithin = (day: Date, { startDate, endDate }: PeriodRange) =>
  day >= startDate && day <= endDate;

/** A later day ends a range that has only begun; any other tap begins a new one. */
export function afterTap({ startDate, endDate }: Choice, day: Date): Choice {
  const range = startDate && !endDate && day > startDate ? { startDate, endDate: day } : { startDate: day };
  // Mistakes on the face that is out of sight must not keep a tapped range from being saved.
  return { ...range, mistakes: {} };
}

/** A date that fits moves its end of the range. Any other text stays in its field, with the reason. */
export function afterTyping(choice: Choice, end: End, text: string, validRange: PeriodRange): Choice {
  const date = readTypedDate(text);
  const typed = { ...choice, [end]: date };
  const reason = objectionTo(typed, end, validRange);
  if (reason) return { ...choice, mistakes: { ...choice.mistakes, [end]: { text, reason } } };

  const other = end === 'startDate' ? 'endDate' : 'startDate';
  const waiting = choice.mistakes[other];
  const taken = { ...typed, days: undefined, mistakes: {} };
  if (!waiting) return taken;
  // The other field's date may have been refused only for the one that was just replaced.
  const both = { ...taken, [other]: readTypedDate(waiting.text) };
  return objectionTo(both, other, validRange) ? { ...taken, mistakes: { [other]: waiting } } : both;
}

function objectionTo(
  range: Partial<PeriodRange>,
  end: End,
  validRange: PeriodRange,
): Mistake['reason'] | undefined {
  const { startDate, endDate, [end]: date } = range;
  if (!date) return 'notAccordingToDateFormat';
  if (!isWithin(date, validRange)) return 'mustBeBetween';
  if (startDate && endDate && startDate > endDate)
    return end === 'startDate' ? 'startDateLower' : 'endDateGreater';
}
