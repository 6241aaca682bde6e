import { refuse } from '../http/answer';
import type { CallRequest } from '../http/request';
import { readToken } from '../tokens';
import type { World } from '../world';
import type { Dealer, Person } from '../world/types';

/** Who asks. An expired or missing access token ends the call here. */
export function personOf(request: CallRequest, world: World): Person {
  const claims = readToken(world, 'access', request.headers['x-access-token']);
  if (claims === 'expired') throw refuse(401, { status: 'token expired' });
  const person = claims === 'unknown' ? undefined : world.people.get(claims.email);
  if (!person) throw refuse(401, { detail: 'Authentication credentials were not provided.' });
  return person;
}

/** The dealer account that the call is about: the agency that the employee chose, else the caller's own. */
export function dealerOf(request: CallRequest, world: World): Dealer {
  const person = personOf(request, world);
  const chosen = Number(request.headers['selected-agent-user-id'] ?? person.userId);
  const allowed = chosen === person.userId || person.agencies.some(agency => agency.agent_user_id === chosen);
  const dealer = allowed ? world.dealers.get(chosen) : undefined;
  if (!dealer) throw refuse(403, { error_code: 40002 });
  person.actsFor = chosen;
  if (dealer.refusal) throw refuse(403, dealer.refusal);
  return dealer;
}

/** `dealerOf`, for a call that employees may only make with a right. */
export function dealerAllowedTo(right: string, request: CallRequest, world: World): Dealer {
  const dealer = dealerOf(request, world);
  const agency = personOf(request, world).agencies.find(
    ({ agent_user_id }) => agent_user_id === dealer.userId,
  );
  if (agency && !agency.permission_group_id.some(({ codename }) => codename === '*' || codename === right)) {
    throw refuse(403, { error_code: 40002 });
  }
  return dealer;
}
