import { RequestError } from '@sellvane/platform/requests/RequestError';
import {
  ACTIVATE_URL,
  DEACTIVATE_URL,
  DELETE_URL,
  FEATURE_URL,
  PREMIUM_URL,
  REFRESH_URL,
} from '#/core/addresses';
import { failureOf, send, STATUS_CODES, VAS_REQUESTS_ALLOWED_STATUS_CODES } from '#/core/client';
import type { ProductsInfo } from '#/features/listings';

export interface ListingActionResult {
  status: number;
  message: string;
  /** Its `id` is the legacy one. */
  listing: { id: number | string; products_info: ProductsInfo };
}

/** A refusal whose message was written for the dealer. */
export class ListingRefusal extends RequestError {
  constructor(message?: string) {
    super('refused', message);
  }
}

/** Those of the asked ids that an answer names, be it as numbers or as texts. */
export const idsAmong = (asked: number[], named: unknown[]) =>
  asked.filter(id => named.some(other => `${other}` === `${id}`));

/** An action resolves with the legacy ids of the listings for which it was done: one at least. */
const actionAt = (path: string) => async (ids: number[]) => {
  const results = await send<ListingActionResult[]>(path, { ids });
  if (!Array.isArray(results)) throw failureOf(results);

  const done = results.filter(({ status }) => status === STATUS_CODES.OK).map(({ listing }) => listing?.id);
  const doneIds = idsAmong(ids, done);
  if (doneIds.length > 0) return doneIds;

  const { status = 0, message } = results[0] ?? {};
  const isExplained = results.length === 1 && VAS_REQUESTS_ALLOWED_STATUS_CODES.includes(status);
  throw isExplained ? new ListingRefusal(message) : failureOf(results);
};

export const premiumListings = actionAt(PREMIUM_URL);
export const featureListings = actionAt(FEATURE_URL);
export const refreshListings = actionAt(REFRESH_URL);
export const deleteListings = actionAt(DELETE_URL);
export const activateListings = actionAt(ACTIVATE_URL);
export const deactivateListings = actionAt(DEACTIVATE_URL);
