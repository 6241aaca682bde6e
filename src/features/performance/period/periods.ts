import type { QuickRange } from '#/core/format';
import { StatsPeriod } from '#/core/vocabulary';

export const DEFAULT_PERIOD: QuickRange = { days: StatsPeriod.Month };

export const quickRanges = [
  { text: 'last_7_days', days: StatsPeriod.Week, testID: '7days-chip-btn' },
  { text: 'last_15_days', days: StatsPeriod.HalfMonth, testID: '15days-chip-btn' },
  { text: 'last_30_days', days: StatsPeriod.Month, testID: '30days-chip-btn' },
  { text: 'last_90_days', days: StatsPeriod.ThreeMonths, testID: '90days-chip-btn' },
] as const;
