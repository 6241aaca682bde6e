import { EVENTS, trackerOf } from '#/core/analytics';

export const trackListingsPage = trackerOf({
  pagetype: EVENTS.PAGE_TYPE_LISTINGS_PAGE,
  pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
});
