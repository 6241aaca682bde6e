import { route } from '../http/route';
import { dealerOf, personOf } from './signedIn';

const ACCOUNTS_PER_PAGE = 20;

export const dealerCalls = [
  route('GET', '/dealer/v2/get-user-informations/', (request, world) => dealerOf(request, world).information),

  route('GET', '/dealer/v2/accounts/', (request, world) => {
    const term = (request.query.get('search_term') ?? '').trim().toLowerCase();
    const offset = Number(request.query.get('offset') ?? 0);
    const limit = Number(request.query.get('limit') ?? ACCOUNTS_PER_PAGE);
    const found = personOf(request, world).agencies.filter(({ agent_name, agent_email }) =>
      `${agent_name} ${agent_email}`.toLowerCase().includes(term),
    );
    return { payload: found.slice(offset, offset + limit), total_size: found.length };
  }),
];
