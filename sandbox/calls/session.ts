import { answer, refuse } from '../http/answer';
import { type CallRequest, textOf } from '../http/request';
import { route } from '../http/route';
import { issuePair, issueTemporary, readToken } from '../tokens';
import type { World } from '../world';
import type { Person } from '../world/types';

const UNKNOWN_USER = { success: false, message: 'User account does not exist' };
const WRONG_PASSWORD = { success: false, message: 'Unable to log in with provided credentials.' };
const SESSION_ENDED = { status: 'session ended' };

/** One address, three forms: a new temporary token, a password, or the temporary token of an older session. */
function login({ fields }: CallRequest, world: World) {
  if ('tesrak_token' in fields) {
    return renewed(readToken(world, 'temporary', textOf(fields.tesrak_token)), world);
  }
  if (!('username' in fields)) return { token: issueTemporary(world) };

  const person = world.people.get(textOf(fields.username).trim().toLowerCase());
  if (!person) return refuse(400, UNKNOWN_USER);
  if (textOf(fields.password) !== person.password) return refuse(400, WRONG_PASSWORD);
  return opened(person, world);
}

/** The preview has no Google, Facebook or Apple behind it: any token of theirs will do. */
function socialLogin({ fields }: CallRequest, world: World) {
  const email = textOf(fields.email).trim().toLowerCase() || 'dealer@sandbox.example';
  const person = world.people.get(email);
  if (!textOf(fields.access_token) || !person) return refuse(400, { errors: ['User not found'] });
  return opened(person, world);
}

function opened(person: Person, world: World) {
  if (person.refusal) return refuse(403, person.refusal);
  const token = issueTemporary(world, person);
  return answer({
    json: { ...issuePair(world, person), token },
    // the web pages know the dealer by it when they open in a browser window of their own
    headers: { 'set-cookie': `session=${token}; Path=/; SameSite=Lax` },
  });
}

function renewed(claims: ReturnType<typeof readToken>, world: World) {
  const person = typeof claims === 'string' ? undefined : world.people.get(claims.email);
  return person && !person.refusal ? issuePair(world, person) : refuse(401, SESSION_ENDED);
}

/** Each refresh token serves once: the pair that it brings replaces it. */
function refresh({ headers }: CallRequest, world: World) {
  const token = headers['x-refresh-token'] ?? '';
  const claims = readToken(world, 'refresh', token);
  world.tokens.spent.add(token);
  return renewed(claims, world);
}

export const sessionCalls = [
  route('POST', '/en/auth/login/', login),
  route('POST', '/en/auth/refresh_token/', refresh),
  route('POST', '/auth/social_auth/login/{service}/', socialLogin),
  route('POST', '/en/auth/logout/', ({ headers }, world) => {
    world.tokens.spent.add(headers['x-access-token'] ?? '').add(headers['x-refresh-token'] ?? '');
    return { success: true };
  }),
];
