import { EVENTS } from '#/core/analytics';

/** Where an event of the figures took place: on a listing's page, or at home. */
export const pageOf = (listingId: string | null) => ({
  pagetype: listingId ? EVENTS.PAGE_TYPE_LISTINGS_DETAIL : EVENTS.PAGE_TYPE_HOME,
  pagegroup: listingId ? EVENTS.PAGE_GROUP_MY_LISTINGS : EVENTS.PAGE_GROUP_OVERVIEW,
  listing_id: listingId,
});
