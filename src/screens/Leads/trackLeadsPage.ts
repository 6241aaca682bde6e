/*
 * Sends an analytics event with the leads page's type and group filled in, which entries in
 * `params` can override.
 */
import { type EventName, type EventParams, EVENTS, trackEvent } from '#/core/analytics';
import type { ExceptionContext } from '#/core/reporting';

export const LEADS_PAGE = { pagetype: EVENTS.PAGE_TYPE_LEADS_PAGE, pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS };

export const trackLeadsPage = (name: EventName, failure: ExceptionContext, params?: EventParams) =>
  trackEvent(name, failure, { ...LEADS_PAGE, ...params });
