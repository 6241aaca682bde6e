/*
 * Answers the dealer's calls for a listing summary, performance reports, a leaderboard and report
 * exports. A report needs a subject, meaning listings with the leads that go with them, and a list
 * of days; both are worked out here and passed to the report builders with the caller's language.
 * Exports read their dates from the posted fields instead of the query, check them, and answer
 * with success alone.
 */
import { refuse } from '../http/answer';
import { type CallRequest, languageOf } from '../http/request';
import { route } from '../http/route';
import { daysBetween, type Subject } from '../performance/figures';
import { leaderboardOf, performanceOf, summaryOf } from '../performance/reports';
import type { World } from '../world';
import { leadsOf } from '../world/leads';
import { currentListings, listingOf } from './listings';
import { dealerOf } from './signedIn';

/**
 * The fixed width and leading zeros let daysOf compare two days as plain strings: '2026-03-09'
 * sorts before '2026-03-10'.
 */
const isDay = (text: unknown): text is string => typeof text === 'string' && /^\d{4}-\d\d-\d\d$/.test(text);

/**
 * Both days are required, and a range of one day, where start and end are equal, is accepted.
 */
function daysOf({ start_date, end_date }: Record<string, unknown>) {
  if (!isDay(start_date) || !isDay(end_date) || start_date > end_date)
    throw refuse(400, { detail: 'Invalid date range.' });
  return daysBetween(start_date, end_date, Date.now());
}

/**
 * Where a query parameter is repeated, Object.fromEntries keeps the last value.
 */
const askedDays = ({ query }: CallRequest) => daysOf(Object.fromEntries(query));

const wholeAccount = (request: CallRequest, world: World): Subject => ({
  listings: currentListings(request, world),
  leads: leadsOf(dealerOf(request, world)),
});

function oneListing(request: Parameters<typeof listingOf>[0], world: World): Subject {
  const listing = listingOf(request, world);
  const leads = leadsOf(dealerOf(request, world)).filter(lead => lead.listing.id === listing.id);
  return { listings: [listing], leads };
}

/** No mail leaves the sandbox. */
export function mailReport(request: CallRequest, world: World) {
  dealerOf(request, world);
  // A missing address becomes the text 'undefined', which has no @ and is refused like any other
  // bad one.
  if (!/^\S+@\S+$/.test(String(request.fields.email)))
    throw refuse(400, { email: ['Enter a valid email address.'] });
  return { success: true };
}

function exportReport(request: CallRequest, world: World) {
  const sent = mailReport(request, world);
  // Called only for its refusal; the days themselves are dropped. It runs after the mail check, so
  // a request with a bad address and bad dates hears about the address.
  daysOf(request.fields);
  return sent;
}

export const performanceCalls = [
  route('GET', '/dealer/v1/agent/listing-summary/', (request, world) => ({
    listing_summary: summaryOf(currentListings(request, world), languageOf(request)),
  })),
  route('GET', '/dealer/v2/agent/performance/', (request, world) =>
    performanceOf(wholeAccount(request, world), askedDays(request), languageOf(request)),
  ),
  route('GET', '/dealer/v2/listing/{id}/performance/', (request, world) =>
    performanceOf(oneListing(request, world), askedDays(request), languageOf(request)),
  ),
  route('GET', '/dealer/v2/leads/leaderboard/', (request, world) =>
    leaderboardOf(wholeAccount(request, world), askedDays(request), languageOf(request)),
  ),
  route('POST', '/dealer/v2/agent/performance/export/', exportReport),
  route('POST', '/dealer/v2/listing/{id}/performance/export/', (request, world) => {
    listingOf(request, world);
    return exportReport(request, world);
  }),
  route('POST', '/dealer/v2/leads/leaderboard/export/', exportReport),
];
