import type { Received } from '@sellvane/platform/requests/received';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import {
  ACTIVATE_URL,
  DEACTIVATE_URL,
  DELETE_URL,
  FEATURE_URL,
  PREMIUM_URL,
  REFRESH_URL,
} from '#/core/addresses';
import {
  bodyOfRefusal,
  failureOf,
  listOf,
  send,
  STATUS_CODES,
  VAS_REQUESTS_ALLOWED_STATUS_CODES,
} from '#/core/client';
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

/** Sends what is to be done to listings. What became of each is also said by a refusal, whatever its status. */
export const sendForListings = async <Answer>(path: string, body: object) =>
  (await send<Answer>(path, body).catch(bodyOfRefusal)) as Received<Answer>;

/** Why nothing was done. The reason for a single listing was written for the dealer. */
export function refusalOf(answer: unknown) {
  const [result, ...others] = Array.isArray(answer) ? (answer as Received<ListingActionResult[]>) : [];
  const isExplained = !others.length && VAS_REQUESTS_ALLOWED_STATUS_CODES.includes(result?.status ?? 0);
  return isExplained ? new ListingRefusal(result?.message) : failureOf(answer);
}

/** An action resolves with the legacy ids of the listings for which it was done: one at least. */
const actionAt = (path: string) => async (ids: number[]) => {
  const results = listOf(await sendForListings<ListingActionResult[]>(path, { ids }));
  const done = results.filter(({ status }) => status === STATUS_CODES.OK).map(({ listing }) => listing?.id);
  const doneIds = idsAmong(ids, done);
  if (doneIds.length === 0) throw refusalOf(results);
  return doneIds;
};

export const premiumListings = actionAt(PREMIUM_URL);
export const featureListings = actionAt(FEATURE_URL);
export const refreshListings = actionAt(REFRESH_URL);
export const deleteListings = actionAt(DELETE_URL);
export const activateListings = actionAt(ACTIVATE_URL);
export const deactivateListings = actionAt(DEACTIVATE_URL);
