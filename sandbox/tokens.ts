import { createHmac } from 'node:crypto';
import type { Person } from './world/types';
import type { World } from './world';

type Kind = 'access' | 'refresh' | 'temporary';
type Claims = { kind: Kind; email: string; issued: number };

/**
 * Tokens carry their own proof, so that a session outlives a restart and a reset. Only what was voided since is
 * remembered.
 */
export function issueTokens(world: World, person: Person) {
  return {
    access_token: issue(world, {
      kind: 'access',
      email: person.email,
      extra: {
        user_data: { user_id: person.userId, email: person.email, phone: person.phone },
        flags: { is_motors_agent: person.isStaff, is_rental_cars_agent: person.isRentalAgent },
      },
    }),
    refresh_token: issue(world, { kind: 'refresh', email: person.email }),
    token: issueTemporary(world, person.email),
  };
}

export const issueTemporary = (world: World, email = '') => issue(world, { kind: 'temporary', email });

/** Whose token it is; "expired" for one that was voided, "unknown" for one that was never given out. */
export function readToken(
  world: World,
  kind: Kind,
  token: string | undefined,
): Claims | 'expired' | 'unknown' {
  const [header, body, proof] = (token ?? '').split('.');
  if (!header || !body || proof !== sign(`${header}.${body}`)) return 'unknown';
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims;
  if (claims.kind !== kind) return 'unknown';
  return claims.issued <= world.tokens.voidUntil[kind] || world.tokens.spent.has(token!) ? 'expired' : claims;
}

export function voidTokens(world: World, kind: Kind) {
  world.tokens.voidUntil[kind] = Math.max(Date.now(), world.tokens.last);
}

function issue(world: World, { extra, ...claims }: Omit<Claims, 'issued'> & { extra?: object }) {
  // never twice the same, and never older than a moment at which all were voided
  const issued = (world.tokens.last = Math.max(
    Date.now(),
    world.tokens.last + 1,
    world.tokens.voidUntil[claims.kind] + 1,
  ));
  const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...extra, ...claims, issued })}`;
  return `${content}.${sign(content)}`;
}

// No secret: it only tells the sandbox's own tokens from others.
const sign = (text: string) => createHmac('sha256', 'sandbox').update(text).digest('base64url');
