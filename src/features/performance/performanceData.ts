import { entriesWith } from '@sellvane/platform/requests/received';
import { PERFORMANCE_API_URL } from '#/core/addresses';
import { EVENTS } from '#/core/analytics';
import { answerWith, failureOf, read } from '#/core/client';
import { getQueryKeyId, type Period } from '#/core/format';
import { useFiguresQuery } from './useFiguresQuery';

export interface DailyFigures {
  date: string;
  views: number;
  clicks: number;
  leads: number;
}

export interface PerformanceInsight {
  slug: string;
  name: string;
  value: string | number;
  message: string;
}

export interface PerformanceData {
  aggregations: DailyFigures[];
  insights: PerformanceInsight[];
}

interface Subject {
  /** Of a listing; without one the figures are the whole account's. */
  id: string | null;
  period: Period;
}

const count = (figure?: number) => Number(figure) || 0;

async function getPerformanceData({ id, period }: Subject, signal: AbortSignal): Promise<PerformanceData> {
  const answer = await read<PerformanceData>(PERFORMANCE_API_URL(id, period), signal);
  const { aggregations, insights } = answerWith(answer, 'aggregations');
  if (!Array.isArray(aggregations)) throw failureOf(answer);
  return {
    aggregations: aggregations.map(({ date = '', views, clicks, leads }) => ({
      date,
      views: count(views),
      clicks: count(clicks),
      leads: count(leads),
    })),
    insights: entriesWith(insights, 'slug', 'name', 'value').map(each => ({ message: '', ...each })),
  };
}

export const useGetPerformanceDataQuery = (subject: Subject) =>
  useFiguresQuery(getQueryKeyId({ type: 'performance-data', ...subject }), signal =>
    getPerformanceData(subject, signal),
  );

/** Where an event of the figures took place: on a listing's page, or at home. */
export const pageOf = (listingId: string | null) => ({
  pagetype: listingId ? EVENTS.PAGE_TYPE_LISTINGS_DETAIL : EVENTS.PAGE_TYPE_HOME,
  pagegroup: listingId ? EVENTS.PAGE_GROUP_MY_LISTINGS : EVENTS.PAGE_GROUP_OVERVIEW,
  listing_id: listingId,
});
