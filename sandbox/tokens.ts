import { createHmac } from 'node:crypto';
import type { Person } from './world/types';

export type TokenKind = 'access' | 'refresh' | 'temporary';
type Claims = { kind: TokenKind; email: string; issued: number };

/** What became of the tokens given out. A reset forgets it. */
export type TokenState = { last: number; voidUntil: Record<TokenKind, number>; spent: Set<string> };

type HasTokens = { tokens: TokenState };

export const makeTokenState = (): TokenState => ({
  last: 0,
  voidUntil: { access: 0, refresh: 0, temporary: 0 },
  spent: new Set(),
});

export const issuePair = (world: HasTokens, person: Person) => ({
  access_token: issue(world, 'access', person.email, {
    user_data: { user_id: person.userId, email: person.email, phone: person.phone },
    flags: { is_motors_agent: person.isStaff, is_rental_cars_agent: person.isRentalAgent },
  }),
  refresh_token: issue(world, 'refresh', person.email),
});

/** Without a person it only opens the sign-in; with one it opens a new session later. */
export const issueTemporary = (world: HasTokens, person?: Person) =>
  issue(world, 'temporary', person?.email ?? '');

export function voidTokens(world: HasTokens, kind: TokenKind) {
  world.tokens.voidUntil[kind] = Math.max(Date.now(), world.tokens.last);
}

/**
 * Whose token it is. Tokens carry their own proof, so that sessions outlive a reset and a restart; only those that were
 * voided or spent since are remembered.
 */
export function readToken(
  { tokens }: HasTokens,
  kind: TokenKind,
  token: string | undefined,
): Claims | 'expired' | 'unknown' {
  const [header, body, proof] = (token ?? '').split('.');
  if (!header || !body || proof !== sign(`${header}.${body}`)) return 'unknown';
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims;
  if (claims.kind !== kind) return 'unknown';
  return claims.issued <= tokens.voidUntil[kind] || tokens.spent.has(token!) ? 'expired' : claims;
}

function issue({ tokens }: HasTokens, kind: TokenKind, email: string, extra: object = {}) {
  // later than the last token, and than the moment at which all earlier ones were made invalid
  const issued = Math.max(Date.now(), tokens.last + 1, tokens.voidUntil[kind] + 1);
  tokens.last = issued;
  const content = `${encodePart({ alg: 'HS256', typ: 'JWT' })}.${encodePart({ ...extra, kind, email, issued })}`;
  return `${content}.${sign(content)}`;
}

/** The header or the claims, as a JSON Web Token holds them. */
export const encodePart = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

// No secret: it only tells the sandbox's own tokens from others.
const sign = (text: string) => createHmac('sha256', 'sandbox').update(text).digest('base64url');
