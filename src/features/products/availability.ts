import { checkPermission } from '#/core/utilities';
import type { CreditSlugValue } from '#/core/vocabulary';
import { type Listing, LISTING_STATUS, type ListingStatus } from '#/features/listings';
import { type PackageInfo, PermissionCodename, useAllPermissions, usePackageInfo } from '#/features/session';
import { type Product, PRODUCTS } from './products';

/** What a package can pay for. One package has no buckets: its quote says what is affordable. */
export function creditRules({ migrated_to_onepackage: isOnePackage = false, credits }: PackageInfo) {
  const bucketOf = (slug: CreditSlugValue) =>
    Array.isArray(credits) ? credits.find(bucket => bucket.slug === slug) : undefined;

  const getProductCredits = (slug: CreditSlugValue) => {
    const { total = 0, used = 0 } = bucketOf(slug) ?? {};
    return total - used;
  };
  const isCreditAvailable = (slug: CreditSlugValue, count: number) =>
    bucketOf(slug) !== undefined && getProductCredits(slug) >= count;

  return {
    getProductCredits,
    /** Whether the package holds the product at all. */
    isProductActive: (slug: CreditSlugValue) => isOnePackage || Boolean(bucketOf(slug)?.active),
    /** Whether all these listings can have the product now. */
    isVASActive: (product: Product, listings: Listing[]) =>
      canApplyProduct(listings, product) &&
      (isOnePackage || PRODUCTS[product].credits.some(slug => isCreditAvailable(slug, listings.length))),
  };
}

export const isLive = ({ status }: { status?: ListingStatus }) => status === LISTING_STATUS.LIVE;

const canApplyProduct = (listings: Listing[], product: Product) =>
  listings.every(listing => isLive(listing) && listing[PRODUCTS[product].ability]);

/** What the signed-in account's package can pay for. */
export const useCredits = () => creditRules(usePackageInfo());

/** What the user may do with the account's listings. */
export function useListingRights() {
  const permissions = useAllPermissions();
  return {
    mayApply: checkPermission(permissions, PermissionCodename.APPLY_VAS),
    mayPause: checkPermission(permissions, PermissionCodename.PAUSE_UNPAUSE_LISTINGS),
    mayDelete: checkPermission(permissions, PermissionCodename.DELETE_LISTINGS),
    maySeeLeads: checkPermission(permissions, PermissionCodename.LEADS),
    /** Placing and editing ads has no codename of its own: it is for those who may do everything. */
    mayWrite: checkPermission(permissions, '*'),
  };
}

export type ListingRights = ReturnType<typeof useListingRights>;
