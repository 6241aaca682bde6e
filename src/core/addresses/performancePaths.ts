import { dateFormatter } from '#/core/format';

interface Period {
  startDate: Date;
  endDate: Date;
}

const datesOf = ({ startDate, endDate }: Period) =>
  `start_date=${dateFormatter(startDate)}&end_date=${dateFormatter(endDate)}`;

/** The figures of one listing, or of the whole agency without an id. */
const performanceOf = (listingId?: string | number) =>
  `/dealer/v2/${listingId ? `listing/${encodeURIComponent(listingId)}` : 'agent'}/performance/`;

export const PERFORMANCE_API_URL = (listingId: string | number | undefined, period: Period) =>
  `${performanceOf(listingId)}?${datesOf(period)}`;
export const PERFORMANCE_EXPORT_API_URL = (listingId?: string | number) =>
  `${performanceOf(listingId)}export/`;

export const LEADERBOARD_API_URL = (period: Period) => `/dealer/v2/leads/leaderboard/?${datesOf(period)}`;
export const LEADERBOARD_EXPORT_API_URL = '/dealer/v2/leads/leaderboard/export/';
