/*
 * Works out the entries of a listing's menu as plain data, without hooks, so it can be called with
 * made-up accounts. Every possible entry has a row that says separately whether it is shown and
 * whether it is enabled; hidden rows drop out and the rest keep the order of the table.
 */
import { CreditSlug } from '#/core/vocabulary';
import { type Listing, LISTING_STATUS } from '#/features/listings';
import { creditRules, isLive, type ListingRights } from '#/features/products/availability';
import type { Product } from '#/features/products/products';
import type { PackageInfo } from '#/features/session';

export type MenuAction = Product | 'leads' | 'activate' | 'deactivate' | 'edit' | 'delete';

export interface Entry {
  action: MenuAction;
  isEnabled: boolean;
}

interface Account {
  rights: ListingRights;
  packageInfo: PackageInfo;
  isRental: boolean;
}

/** What the menu of a listing shows to this user, in its order. */
export function menuEntries(listing: Listing, { rights, packageInfo, isRental }: Account): Entry[] {
  const { isVASActive, isProductActive } = creditRules(packageInfo);
  const isPaused = listing.status === LISTING_STATUS.PAUSED;
  // Nothing can be done any more with such a listing: this flag disables leads, edit and delete.
  const isGone = listing.status === LISTING_STATUS.DELETED || listing.status === LISTING_STATUS.ARCHIEVED;
  // Takes both the user's right and the credit rules for this very listing.
  const canBuy = (product: Product) => rights.mayApply && isVASActive(product, [listing]);

  // The conditions of activate and deactivate exclude each other: a paused listing shows the
  // first, any other the second, and a rental agent sees neither.
  const entries: [action: MenuAction, isShown: boolean, isEnabled: boolean][] = [
    ['cotd', !isRental && isProductActive(CreditSlug.COTD), canBuy('cotd') && Boolean(listing.can_be_cotd)],
    ['premium', true, canBuy('premium')],
    ['featured', true, canBuy('featured')],
    ['refresh', true, canBuy('refresh')],
    ['leads', !isRental, rights.maySeeLeads && !isGone && !isPaused],
    ['activate', !isRental && isPaused, rights.mayPause],
    ['deactivate', !isRental && !isPaused, rights.mayPause && isLive(listing)],
    ['edit', true, rights.mayWrite && !isGone && !isPaused],
    ['delete', true, rights.mayDelete && !isGone],
  ];
  return entries.filter(([, isShown]) => isShown).map(([action, , isEnabled]) => ({ action, isEnabled }));
}
