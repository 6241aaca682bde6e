import { type CallRequest, languageOf } from '../http/request';
import { refuse, route } from '../http/route';
import { daysBetween } from '../performance/figures';
import { leaderboardOf, performanceOf, summaryOf } from '../performance/reports';
import type { World } from '../world';
import { currentListings, listingOf } from './listings';
import { dealerOf } from './signedIn';

const isDay = (text: unknown): text is string => typeof text === 'string' && /^\d{4}-\d\d-\d\d$/.test(text);

function daysOf({ start_date, end_date }: Record<string, unknown>) {
  if (!isDay(start_date) || !isDay(end_date) || start_date > end_date)
    throw refuse(400, { detail: 'Invalid date range.' });
  return daysBetween(start_date, end_date, Date.now());
}

const askedDays = ({ query }: CallRequest) => daysOf(Object.fromEntries(query));

/** No mail leaves the sandbox. */
export function mailReport(request: CallRequest, world: World) {
  dealerOf(request, world);
  if (!/^\S+@\S+$/.test(String(request.fields.email)))
    throw refuse(400, { email: ['Enter a valid email address.'] });
  return { success: true };
}

function exportReport(request: CallRequest, world: World) {
  const sent = mailReport(request, world);
  daysOf(request.fields);
  return sent;
}

export const performanceCalls = [
  route('GET', '/dealer/v1/agent/listing-summary/', (request, world) => ({
    listing_summary: summaryOf(currentListings(request, world), languageOf(request)),
  })),
  route('GET', '/dealer/v2/agent/performance/', (request, world) =>
    performanceOf(currentListings(request, world), askedDays(request), languageOf(request)),
  ),
  route('GET', '/dealer/v2/listing/{id}/performance/', (request, world) =>
    performanceOf([listingOf(request, world)], askedDays(request), languageOf(request)),
  ),
  route('GET', '/dealer/v2/leads/leaderboard/', (request, world) =>
    leaderboardOf(currentListings(request, world), askedDays(request), languageOf(request)),
  ),
  route('POST', '/dealer/v2/agent/performance/export/', exportReport),
  route('POST', '/dealer/v2/listing/{id}/performance/export/', (request, world) => {
    listingOf(request, world);
    return exportReport(request, world);
  }),
  route('POST', '/dealer/v2/leads/leaderboard/export/', exportReport),
];
