/*
 * Builds the performance and leaderboard paths for a range of days; both reports share one date
 * query, while the export paths carry no dates.
 */
import { daysOf, type PeriodRange } from '#/core/format';

/**
 * The dates are inserted just as daysOf returns them, without encoding.
 */
function datesOf(period: PeriodRange) {
  const { startDate, endDate } = daysOf(period);
  return `start_date=${startDate}&end_date=${endDate}`;
}

/** The figures of one listing, or of the whole agency without an id. */
const performanceOf = (listingId?: string | null) =>
  `/dealer/v2/${listingId ? `listing/${encodeURIComponent(listingId)}` : 'agent'}/performance/`;

/**
 * The id '7' selects listing/7, while null or an empty id selects agent.
 */
export const PERFORMANCE_API_URL = (listingId: string | null, period: PeriodRange) =>
  `${performanceOf(listingId)}?${datesOf(period)}`;
export const PERFORMANCE_EXPORT_API_URL = (listingId?: string | null) => `${performanceOf(listingId)}export/`;

export const LEADERBOARD_API_URL = (period: PeriodRange) =>
  `/dealer/v2/leads/leaderboard/?${datesOf(period)}`;
export const LEADERBOARD_EXPORT_API_URL = '/dealer/v2/leads/leaderboard/export/';
