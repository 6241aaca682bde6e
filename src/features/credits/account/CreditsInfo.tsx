/*
 * Routes by the kind of package in the session, so each card can assume its own form of credits.
 */
import { useIsOnePackageUser } from '#/features/session';
import { CreditsInfoOldPackage } from './CreditsInfoOldPackage';
import { CreditsInfoOnePackage } from './CreditsInfoOnePackage';

/** The Account tab's card of credits. */
export function CreditsInfo() {
  return useIsOnePackageUser() ? <CreditsInfoOnePackage /> : <CreditsInfoOldPackage />;
}
