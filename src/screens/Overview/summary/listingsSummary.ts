import { entriesWith } from '@sellvane/platform/requests/received';
import type { ColorToken } from '#/components/kit';
import { getBaseUrl, LISTING_SUMMARY_API_URL } from '#/core/addresses';
import { answerWith, fetchNext } from '#/core/client';
import { getAllListingsURL } from '#/features/listings/filters';
import { useFiguresQuery } from '#/features/performance';

export interface ListingSummaryItem {
  /** A value of the listings' rating filter. */
  slug: string;
  name: string;
  count: number;
  percentage: number;
}

async function fetchListingsSummary(): Promise<ListingSummaryItem[]> {
  const answer = await fetchNext<{ listing_summary: ListingSummaryItem[] }>(
    getBaseUrl(LISTING_SUMMARY_API_URL),
  );
  const { listing_summary } = answerWith(answer, 'listing_summary');
  return entriesWith(listing_summary, 'slug', 'name').map(item => ({ count: 0, percentage: 0, ...item }));
}

/** The listings by their rating. For a dealer without listings the second request is not sent. */
async function getListingsSummary() {
  const { _meta } = answerWith(await fetchNext<{ _meta: { total_count: number } }>(getAllListingsURL()));
  return _meta?.total_count ? fetchListingsSummary() : [];
}

export const useGetListingsSummaryQuery = (options?: { isQuiet: boolean }) =>
  useFiguresQuery('listings-summary', getListingsSummary, options);

const colors: Record<string, ColorToken> = {
  is_high_performing: '$green500',
  is_average_performing: '$yellow500',
  is_low_performing: '$primary500',
};

export const getSummaryItemColor = (slug: string) => colors[slug] ?? '$grey500';
