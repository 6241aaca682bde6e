import { LISTING_VISIBILITY_API_URL } from '#/core/addresses';
import { answerWith, read } from '#/core/client';

/** The paid product that would help the listing most. */
export interface NextBestAction {
  /** "premium", "feature" or "refresh"; there is no button for any other. */
  product?: string;
  message?: string;
  description?: string;
}

/** How a listing stands among others of its make and model. Empty where the market has too few of them. */
export interface ListingVisibilityData {
  rank_text?: string;
  /** In the language of the request. */
  rating?: string;
  next_best_action?: NextBestAction | null;
  applied_product?: { name?: string } | null;
}

export async function fetchListingsVisibility(
  { lisitingUuid }: { lisitingUuid: string },
  signal: AbortSignal,
) {
  return answerWith(await read<ListingVisibilityData>(LISTING_VISIBILITY_API_URL(lisitingUuid), signal));
}
