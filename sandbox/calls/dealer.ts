/*
 * Tells the signed-in caller about the dealer's record and about the agencies the caller works
 * for. The first call sends the stored information with two figures worked out afresh, used places
 * and credits; the second searches the person's agencies and cuts one page out of the matches.
 */
import { creditsOf } from '../credits/ledger';
import { refuse } from '../http/answer';
import { route } from '../http/route';
import type { Dealer } from '../world/types';
import { dealerOf, personOf } from './signedIn';

/** Live listings and used credits are counted when asked: pausing one frees its place at once. */
function informationOf(dealer: Dealer) {
  const { information, listings } = dealer;
  const { agent_info } = information;
  // Without agent_info there is nothing to fill in, so the stored record goes out as it is.
  if (!agent_info) return information;
  const used = listings.filter(({ status }) => status === 'live').length;
  const credits = creditsOf(dealer, Date.now());
  // The spreads build new objects at each level, so the computed figures reach the answer and
  // never the stored record.
  return { ...information, agent_info: { ...agent_info, credits, live: { ...agent_info.live, used } } };
}

export const dealerCalls = [
  route('GET', '/dealer/v2/get-user-informations/', (request, world) =>
    informationOf(dealerOf(request, world)),
  ),

  route('GET', '/dealer/v2/accounts/', (request, world) => {
    const term = (request.query.get('search_term') ?? '').trim().toLowerCase();
    const offset = Number(request.query.get('offset') ?? 0);
    const limit = Number(request.query.get('limit') ?? 20);
    const { agencies } = personOf(request, world);
    if (!agencies.length) {
      // Who works for none may be refused the list. Applicants and bidders get an empty one.
      const { agent_profile_exists, is_active_auto_agent } = dealerOf(request, world).information.accounts;
      // The missing profile is checked before the active agent; whoever passes both goes on to the
      // search below and gets an empty payload with total_size 0.
      if (!agent_profile_exists) throw refuse(404, { detail: 'Not found' });
      if (is_active_auto_agent) throw refuse(403, { error_code: 40002 });
    }
    const found = agencies.filter(({ agent_name, agent_email }) =>
      `${agent_name} ${agent_email}`.toLowerCase().includes(term),
    );
    // With offset 20 and limit 20 the slice is 20 to 40. The total counts the matches before the
    // cut, so a caller can tell whether more pages follow.
    return { payload: found.slice(offset, offset + limit), total_size: found.length };
  }),
];
