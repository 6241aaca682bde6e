/*
 * Serves the dealer's leads in two shapes: a filtered, paged list with one hit for a lead, and the
 * history of a single buyer with one hit for each contact. Both start from the leads of the
 * signed-in dealer, so no request reaches those of another. The list leaves filtering to findLeads
 * and takes its next address from the listings' calls.
 */
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import { findLeads, hasContact, LEAD_TYPES } from '../leads/query';
import type { World } from '../world';
import { inArabic } from '../world/arabicCarNames';
import { dateTime } from '../world/dates';
import { leadsOf, type StoredLead } from '../world/leads';
import { nextAddress } from './listings';
import { dealerOf } from './signedIn';

function sentLead(lead: StoredLead, origin: string) {
  const { id, enquirer, listing, at } = lead;
  // Each flag in LEAD_TYPES stands for some kinds of contact and is sent as the text '1' or '0',
  // not as a boolean. One lead can carry several '1's, as its enquirer may have made contact in
  // more than one way.
  const flags = Object.entries(LEAD_TYPES).map(([flag, kinds]) => [
    flag,
    hasContact(lead, kinds) ? '1' : '0',
  ]);
  return {
    _id: `hit-${id}`,
    _source: {
      lead_id: id,
      listing_id: listing.legacy_id,
      listing_uuid: listing.id,
      listing_title: listing.title,
      image_url: listing.thumbnail ? `${origin}${listing.thumbnail};p=main?imwidth=400` : 'Not Found',
      user_first_name: enquirer.firstName,
      user_last_name: enquirer.lastName,
      user_email: enquirer.email,
      user_phone: enquirer.phone,
      user_unique_id: enquirer.id,
      date_sent: dateTime(at),
      car_make: listing.make,
      car_make_ar: inArabic(listing.make),
      car_model: listing.model,
      car_model_ar: inArabic(listing.model),
      year: listing.year,
      kilometers: String(listing.kilometers),
      listing_price: listing.price,
      ...Object.fromEntries(flags),
    },
  };
}

function listPage(request: CallRequest, world: World) {
  const found = findLeads(leadsOf(dealerOf(request, world)), request.query);
  const offset = Number(request.query.get('offset') ?? 0);
  // With offset 20 and limit 10 the end is 30. If 31 leads were found, next asks for offset 30; if
  // 30 were found, next is empty, which tells a caller who follows it to stop.
  const end = offset + Number(request.query.get('limit') ?? 10);
  return {
    total: found.length,
    next: end < found.length ? nextAddress(request, end) : '',
    leads: found.slice(offset, end).map(lead => sentLead(lead, request.origin)),
  };
}

/** Every contact that one buyer has made, on any of the dealer's ads. */
const history = (request: CallRequest, world: World) => ({
  leads: leadsOf(dealerOf(request, world))
    .filter(({ enquirer }) => enquirer.id === request.query.get('user_unique_id'))
    .flatMap(({ id, enquirer, contacts }) =>
      contacts.map(({ kind, at }, i) => ({
        _id: `contact-${id}-${i}`,
        _source: {
          lead_type: kind,
          date_sent: dateTime(at),
          user_first_name: enquirer.firstName,
          user_last_name: enquirer.lastName,
        },
      })),
    ),
});

/**
 * The user_unique_id sent with a lead in the first call is the value to ask the second one with.
 */
export const leadCalls = [
  route('GET', '/dealer/v1/leads/lpv/', listPage),
  route('GET', '/dealer/v1/leads/dpv/', history),
];
