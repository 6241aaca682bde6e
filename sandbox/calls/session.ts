import { textOf, type CallRequest } from '../http/request';
import { refuse, route } from '../http/route';
import { issueTemporary, issueTokens, readToken } from '../tokens';
import type { World } from '../world';

const UNKNOWN_USER = { success: false, message: 'User account does not exist' };
const WRONG_PASSWORD = { success: false, message: 'Unable to log in with provided credentials.' };

/** One address, three forms: a new temporary token, a password, or the temporary token of an older session. */
function login({ fields }: CallRequest, world: World) {
  if ('tesrak_token' in fields)
    return signInWith(readToken(world, 'temporary', textOf(fields.tesrak_token)), world);
  if (!('username' in fields)) return { token: issueTemporary(world) };

  const person = world.people.get(textOf(fields.username).trim().toLowerCase());
  if (!person) return refuse(400, UNKNOWN_USER);
  if (textOf(fields.password) !== person.password) return refuse(400, WRONG_PASSWORD);
  if (person.refusal) return refuse(403, person.refusal);
  return issueTokens(world, person);
}

function signInWith(claims: ReturnType<typeof readToken>, world: World) {
  const person = typeof claims === 'string' ? undefined : world.people.get(claims.email);
  return person && !person.refusal ? issueTokens(world, person) : refuse(401, { status: 'session ended' });
}

function refresh({ headers }: CallRequest, world: World) {
  const token = headers['x-refresh-token'];
  const answer = signInWith(readToken(world, 'refresh', token), world);
  world.tokens.spent.add(token ?? '');
  return answer;
}

/** The preview has no Google, Facebook or Apple behind it: whoever comes with a token of theirs is the first dealer. */
function socialLogin({ fields }: CallRequest, world: World) {
  const email = textOf(fields.email).toLowerCase() || 'dealer@sandbox.example';
  const person = world.people.get(email);
  if (!textOf(fields.access_token) || !person) return refuse(400, { errors: ['User not found'] });
  return person.refusal ? refuse(403, person.refusal) : issueTokens(world, person);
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
