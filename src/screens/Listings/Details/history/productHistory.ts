import { LISTING_VAS_HISTORY_API_URL } from '#/core/addresses';
import { answerWith, read } from '#/core/client';
import { type TextKey, translate } from '#/core/texts';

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
export async function getListingVASHistoryApi(
  listing: string,
  page: number,
  limit: number,
  signal: AbortSignal,
) {
  const path = `${LISTING_VAS_HISTORY_API_URL(listing)}?page=${page}&limit=${limit}`;
  const answer = answerWith(await read<ProductHistoryAnswer>(path, signal));

  const { cotd_schedule_history = [], active_products = [], credit_usage_history = {} } = answer;
  const { results = [], total_results: total } = credit_usage_history;
  return {
    data: page === 1 ? [...cotd_schedule_history, ...active_products, ...results] : results,
    total,
    page,
  };
}

// The back end names a product by its slug or by what it makes of a listing.
const names: Readonly<Record<string, TextKey | undefined>> = {
  premium: 'premium',
  Premium: 'premium',
  feature: 'featured',
  Featured: 'featured',
  refresh: 'refresh',
  Refreshed: 'refresh',
};

export function getProductName(product: string) {
  const name = names[product];
  return name ? translate(name) : '';
}
