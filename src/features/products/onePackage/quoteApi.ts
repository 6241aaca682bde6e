import { number } from '@sellvane/platform/readers';
import { entriesWith } from '@sellvane/platform/requests/received';
import { OPS_VAS_CREDIT_INFO } from '#/core/addresses';
import { answerWith, failureOf, read } from '#/core/client';
import type { Listing } from '#/features/listings';

export interface OpsBreakdownEntry {
  listingData: Listing;
  breakUpcost: number;
}

/** What a product costs for some listings, and what the dealer has. */
export interface OpsCreditsData {
  requiredCredits: number;
  totalCredits: number;
  /** When the product would end, or be applied again. */
  defaultExpiryDate?: string;
  listingBreakdown: OpsBreakdownEntry[];
}

interface Quote {
  aggregate: Record<string, number>;
  total_credits: number;
  products_info: Record<string, { default_expiry: string }>;
  /** `listing_id`, and the cost under the product's slug. */
  detailed_credit_summary: Record<string, number>[];
}

export async function fetchOpsVasCreditInfo(
  slug: string,
  listings: Listing[],
  signal: AbortSignal,
): Promise<OpsCreditsData> {
  const body = { product_slugs: [slug], listing_ids: listings.map(({ legacy_id }) => legacy_id) };
  const answer = await read<Quote>(OPS_VAS_CREDIT_INFO, signal, body);
  const quote = answerWith(answer, 'aggregate');
  const requiredCredits = number(quote.aggregate[slug]);
  // A missing price is not a price of nothing.
  if (requiredCredits === undefined) throw failureOf(quote);

  return {
    requiredCredits,
    totalCredits: number(quote.total_credits) ?? 0,
    defaultExpiryDate: quote.products_info?.[slug]?.default_expiry,
    listingBreakdown: entriesWith(quote.detailed_credit_summary, 'listing_id').flatMap(entry => {
      const listingData = listings.find(({ legacy_id }) => `${legacy_id}` === `${entry.listing_id}`);
      const breakUpcost = number(entry[slug]);
      return listingData && breakUpcost !== undefined ? [{ listingData, breakUpcost }] : [];
    }),
  };
}
