import type { AccessTokenClaims } from '#/core/client/claims';

/** The marketplace's own staff is not counted, unless it works as an agent. */
export function checkBannedAMs(claims: AccessTokenClaims | undefined, staffDomains: readonly string[]) {
  const domain = claims?.user_data?.email?.split('@')[1];
  return !claims?.flags?.is_motors_agent && domain !== undefined && staffDomains.includes(domain);
}
