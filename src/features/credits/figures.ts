/*
 * Turns the session's raw credits into what the cards show. Credits come in two forms: an array of
 * buckets, or an object with one balance and a breakdown by product. Each function reads the form
 * it is meant for and treats the other as empty, so calling the wrong one gives zeros or an empty
 * list, not an error. The session's data is never changed; merged entries are new objects.
 */
import { entriesWith } from '@sellvane/platform/requests/received';
import { dateLongOrdinal } from '#/core/format';
import { translate } from '#/core/texts';
import {
  type AgentAccountType,
  CreditSlug,
  OP_VAS_HISTORY_PRODUCTS,
  OPS_VAS_ACTIONS_SLUG_ORDER,
  OpVasHistoryIconMapping,
  VasActionIconsMapping,
} from '#/core/vocabulary';
import { getAValidVasProductBasedOnAgentType } from '#/features/products/products';
import { type OnePackageCredits, type PackageInfo, usePackageInfo } from '#/features/session';

type Credits = PackageInfo['credits'];

/**
 * A slug missing here gets the index -1 from indexOf and so sorts before all the named ones.
 * Several such slugs keep their order, as the sort is stable.
 */
const BUCKET_ORDER = [CreditSlug.COTD, CreditSlug.PREMIUM, CreditSlug.FEATURE, CreditSlug.MONTHLY];

/** What the order does not name comes first, as it stood. */
const inOrder = <Entry>(entries: Entry[], order: readonly string[], slugOf: (entry: Entry) => string) =>
  [...entries].sort((one, other) => order.indexOf(slugOf(one)) - order.indexOf(slugOf(other)));

/** The buckets that a credit-package account is shown. */
export function visibleBuckets(credits: Credits) {
  const active = entriesWith(Array.isArray(credits) ? credits : [], 'slug').filter(({ active }) => active);
  return inOrder(active, BUCKET_ORDER, ({ slug }) => slug);
}

export type Bucket = ReturnType<typeof visibleBuckets>[number];

/**
 * The counterpart of the array check above: buckets, null and undefined all become an empty
 * object, so that callers can destructure it.
 */
const onePackage = (credits: Credits): OnePackageCredits => (Array.isArray(credits) ? {} : (credits ?? {}));

/** The one balance of a one-package account. */
export function balanceOf(credits: Credits) {
  // The defaults stand in for missing fields only; a null would pass through.
  const { total = 0, used = 0 } = onePackage(credits);
  return { total, used, available: total - used };
}

/** The used credits by product. What price increases have cost counts as renewals. */
export function calculateCreditsBreakdown(credits: Credits, agentType: AgentAccountType) {
  const { PRICE_INCREASE, RENEW } = OP_VAS_HISTORY_PRODUCTS;
  const entries = entriesWith(onePackage(credits).products_breakdown, 'product_slug');
  // For a slug sent twice, the later entry replaces the earlier but keeps its place: a 1, b 2, a 3
  // becomes a 3, b 2.
  const bySlug = new Map(entries.map(entry => [entry.product_slug, entry]));

  const increase = bySlug.get(PRICE_INCREASE);
  if (increase) {
    // Renewals have a slug per agent type, such as 'rental-renew' for a rental agent, and the sum
    // must land on the agent's own.
    const product_slug = getAValidVasProductBasedOnAgentType(agentType, RENEW);
    const renewal = bySlug.get(product_slug);
    // Works without a renewal entry too: 40 for increases alone become a renewal of 40. Number()
    // matters because figures may come as texts, and '100' + '40' would read '10040'.
    bySlug.set(product_slug, {
      ...renewal,
      product_slug,
      used: Number(renewal?.used ?? 0) + Number(increase.used ?? 0),
    });
    // Left in, the increases would be shown twice: in a row of their own and within the renewals.
    bySlug.delete(PRICE_INCREASE);
  }

  // Sorted after the merge, because a renewal created there stands at the end of the map.
  const usedCreditBreakdown = inOrder(
    [...bySlug.values()],
    OPS_VAS_ACTIONS_SLUG_ORDER,
    entry => entry.product_slug,
  );
  return { usedCreditBreakdown, isEmptyBreakdown: usedCreditBreakdown.length === 0 };
}

/**
 * An unknown slug takes the look of 'other', so callers need no check of their own.
 */
export const bucketLook = (slug: string) => VasActionIconsMapping[slug] ?? VasActionIconsMapping.other;

export const productLook = (slug: string) => OpVasHistoryIconMapping[slug] ?? OpVasHistoryIconMapping.other;

/** When the package renews or, if it does not, when it ends. */
export function usePackageRenewDateText(writeDate = dateLongOrdinal) {
  const { renews_at, expires_at } = usePackageInfo();
  // The renewal date wins when both are set, and the title below follows the same choice. With
  // neither, the title speaks of expiry and the date text stays empty.
  const date = renews_at || expires_at;
  return { title: translate(renews_at ? 'renews_on' : 'expires_on'), desc: date ? writeDate(date) : '' };
}
