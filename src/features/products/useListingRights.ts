import { checkPermission } from '#/core/utilities';
import { PermissionCodename, useAllPermissions } from '#/features/session';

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
