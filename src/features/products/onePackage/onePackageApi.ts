import {
  OPS_ACTIVATE_URL,
  OPS_AUTO_VAS_URL,
  OPS_FEATURE_URL,
  OPS_PREMIUM_URL,
  OPS_REFRESH_URL,
} from '#/core/addresses';
import { listOf, send, STATUS_CODES } from '#/core/client';
import type { Listing } from '#/features/listings';
import {
  idsAmong,
  type ListingActionResult,
  ListingRefusal,
  refusalOf,
  sendForListings,
} from '../actions/actionsApi';

interface Applied {
  result: { success: (number | string)[]; product_expiry: string };
}

/** Resolves with the legacy ids of the listings that got the product: one at least. */
const productAt = (path: string) => async (ids: number[], auto_apply: boolean) => {
  const answer = await sendForListings<Applied>(path, { ids: ids.map(String), auto_apply });
  const { success, product_expiry } = answer.result ?? {};
  const doneIds = idsAmong(ids, Array.isArray(success) ? success : []);
  if (doneIds.length === 0) throw refusalOf(answer);
  return { doneIds, product_expiry };
};

export const OpspremiumListings = productAt(OPS_PREMIUM_URL);
export const OpsfeatureListings = productAt(OPS_FEATURE_URL);
export const OpsRefreshListings = productAt(OPS_REFRESH_URL);

/** Publishes a paused listing again. Resolves with its automatic products as they then stand. */
export async function OpsActivateListing(legacyId: number, auto_apply: boolean) {
  const body = { ids: [legacyId], auto_apply };
  const results = listOf(await sendForListings<ListingActionResult[]>(OPS_ACTIVATE_URL, body));
  const { status, message, listing } = results[0] ?? {};
  if (status !== STATUS_CODES.OK) throw new ListingRefusal(message);
  return listing?.products_info;
}

const targetOf = ({ legacy_id, object_id }: Listing, product_slug: string) => ({
  listing_id: `${legacy_id}`,
  category_id: object_id?.split(':').at(-2) ?? '',
  product_slug,
});

const sendSwitch = async (path: string, body: object, method: 'POST' | 'DELETE') =>
  (await send<{ product_expiry: string }>(path, body, method)).product_expiry;

/** Makes a product apply itself. Resolves with when it does so next. */
export const OpsAutoEnableListing = (listing: Listing, slug: string) =>
  sendSwitch(OPS_AUTO_VAS_URL, targetOf(listing, slug), 'POST');

export const OpsDisableAutoProduct = (listing: Listing, slug: string) =>
  sendSwitch(`${OPS_AUTO_VAS_URL}?${new URLSearchParams(targetOf(listing, slug))}`, {}, 'DELETE');
