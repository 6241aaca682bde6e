import { getBaseUrl, LISTING_VAS_HISTORY_API_URL } from '#/core/addresses';
import { answerWith, fetchNext } from '#/core/client';

/** A paid product that a listing had, has or will have. */
export interface ProductHistoryEntry {
  /** Missing for days as car of the day. */
  product?: string;
  active?: boolean;
  active_today?: boolean;
  scheduled?: string;
  created_on?: string;
  expiry_on?: string;
}

interface ProductHistoryAnswer {
  cotd_schedule_history?: ProductHistoryEntry[];
  active_products?: ProductHistoryEntry[];
  credit_usage_history?: { results?: ProductHistoryEntry[]; total_results?: number };
}

/** What is booked and running comes with the first page, before what is over. */
export async function getListingVASHistoryApi(listing: string, page: number, limit: number) {
  const address = await getBaseUrl(LISTING_VAS_HISTORY_API_URL(listing));
  const answer = answerWith(await fetchNext<ProductHistoryAnswer>(`${address}?page=${page}&limit=${limit}`));

  const { cotd_schedule_history = [], active_products = [], credit_usage_history = {} } = answer;
  const { results = [], total_results: total } = credit_usage_history;
  return {
    data: page === 1 ? [...cotd_schedule_history, ...active_products, ...results] : results,
    total,
    page,
  };
}
