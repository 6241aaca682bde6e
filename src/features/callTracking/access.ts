import { checkPermission } from '#/core/utilities';
import { PermissionCodename } from '#/features/session';

/** The others see callers' numbers masked. */
export const maySeeNumbers = (permissions: readonly string[]) =>
  checkPermission(permissions, PermissionCodename.CALL_TRACKING);

export const mayOpenCallTracking = (permissions: readonly string[]) =>
  maySeeNumbers(permissions) || checkPermission(permissions, PermissionCodename.CALL_TRACKING_LIMITED);

/** Calls are listed when the user has one of the two rights and the package has call tracking. */
export const checkForCalltrackingsPermissions = (permissions: readonly string[], isInPackage = false) =>
  isInPackage && mayOpenCallTracking(permissions);
