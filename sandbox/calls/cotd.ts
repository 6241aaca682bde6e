/*
 * Shows on which days of a week a listing can take a cotd slot, and books such days for credits.
 * The three routes rest on `weekOf`, where a day without an `obstacle` is free, so what is shown
 * and what can be booked follow one rule. A booking can succeed in part: paid days go onto the
 * listing, the others come back with their reason.
 */
import { spendCredits } from '../credits/ledger';
import { route } from '../http/route';
import { weekOf } from '../listings/cotd';
import { listingOf } from './listings';
import { dealerAllowedTo } from './signedIn';

const APPLY = 'dealer-apply-vas-on-listings';
const NO_CREDITS = 'Not enough cotd credit';

export const cotdCalls = [
  route('GET', '/dealer/v1/listing/{id}/can-be-cotd/', (request, world) => {
    dealerAllowedTo(APPLY, request, world);
    return { can_be_cotd: weekOf(listingOf(request, world), Date.now()).some(({ obstacle }) => !obstacle) };
  }),

  route('GET', '/dealer/v1/listing/{id}/cotd-slots/', (request, world) => {
    const week = weekOf(listingOf(request, world), Date.now());
    return {
      slots: Object.fromEntries(week.map(({ day, obstacle }) => [day, { booked: Boolean(obstacle) }])),
    };
  }),

  route('POST', '/dealer/v1/listing/{id}/book-cotd-slot/', (request, world) => {
    const dealer = dealerAllowedTo(APPLY, request, world);
    const listing = listingOf(request, world);
    // The field holds JSON as text, so it is parsed a second time after the body.
    const { dates } = JSON.parse(String(request.fields.booking_dates)) as { dates: string[] };
    const wanted = weekOf(listing, Date.now()).filter(({ day }) => dates.includes(day));
    // A date outside the week or sent twice leaves fewer days than dates. The whole request is
    // then refused before any credit is spent.
    if (wanted.length < dates.length) return { success: false, errors: ['cannot_apply_product'] };

    const free = wanted.filter(({ obstacle }) => !obstacle);
    // This filter spends as it goes, one day at a time, so it must run just once. With three free
    // days and credits for two, two are kept.
    const paid = free.filter(() => spendCredits(dealer, [{ product: 'cotd_ads', listing }]));
    if (free.length > 0 && paid.length === 0) return { success: true, errors: [NO_CREDITS] };
    listing.cotd_booked_slots = [...listing.cotd_booked_slots, ...paid.map(({ day }) => day)].sort();
    listing.is_cotd_booked = listing.cotd_booked_slots.length > 0;

    // Days with an obstacle report it; a free day that could not be paid has none and falls back
    // to the missing credit.
    const result = wanted
      .filter(each => !paid.includes(each))
      .map(({ day, obstacle = NO_CREDITS }) => ({ booking_date: day, error: obstacle }));
    return { success: true, errors: [], result, ...(result.length > 0 && { partial_failures: true }) };
  }),
];
