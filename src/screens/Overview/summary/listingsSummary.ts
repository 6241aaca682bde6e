import { number } from '@sellvane/platform/readers';
import { entriesWith } from '@sellvane/platform/requests/received';
import type { ColorToken } from '#/components/kit';
import { LISTING_SUMMARY_API_URL } from '#/core/addresses';
import { answerWith, read } from '#/core/client';
import { getAllListingsURL } from '#/features/listings';
import { useFiguresQuery } from '#/features/performance';

export interface ListingSummaryItem {
  /** A value of the listings' rating filter. */
  slug: string;
  name: string;
  count: number;
  percentage: number;
}

async function fetchListingsSummary(signal: AbortSignal): Promise<ListingSummaryItem[]> {
  const answer = await read<{ listing_summary: ListingSummaryItem[] }>(LISTING_SUMMARY_API_URL, signal);
  const { listing_summary } = answerWith(answer, 'listing_summary');
  return entriesWith(listing_summary, 'slug', 'name').map(item => ({
    ...item,
    count: number(item.count) ?? 0,
    percentage: number(item.percentage) ?? 0,
  }));
}

/** The listings by their rating. For a dealer without listings the second request is not sent. */
async function getListingsSummary(signal: AbortSignal) {
  const answer = await read<{ _meta: { total_count: number } }>(getAllListingsURL(), signal);
  return number(answerWith(answer)._meta?.total_count) ? fetchListingsSummary(signal) : [];
}

export const useGetListingsSummaryQuery = (options?: { isQuiet: boolean }) =>
  useFiguresQuery('listings-summary', getListingsSummary, options);

const colors: Record<string, ColorToken> = {
  is_high_performing: '$green500',
  is_average_performing: '$yellow500',
  is_low_performing: '$primary500',
};

export const getSummaryItemColor = (slug: string) => colors[slug] ?? '$grey500';
