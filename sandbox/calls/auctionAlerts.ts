/*
 * Pages through a bidder's alerts and marks single ones as read; both calls start from
 * `ownAlerts`, which ends the call without a valid session.
 */
import { alertsOf } from '../auctions/alerts';
import { alertRecord } from '../auctions/records';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { bidderOf } from './auction';
import { fail, pageOf } from './backOffice';

const PAGE_SIZE = 20;

const ownAlerts = (request: CallRequest, world: World) =>
  alertsOf(world.house, bidderOf(request, world).auctionUserId);

export const auctionAlertCalls = [
  route('GET', '/api/notifications/my_notifications', (request, world) => {
    const { rows, pagination } = pageOf(ownAlerts(request, world), request, PAGE_SIZE);
    return { notifications: rows.map(alertRecord), pagination };
  }),

  route('PUT', '/api/notifications/{id}/mark_as_read', (request, world) => {
    // The search covers the caller's own alerts, so another bidder's id gets the same 404 as an
    // unknown one.
    const alert = ownAlerts(request, world).find(({ id }) => id === Number(request.params.id));
    if (!alert) return fail(404, 'This alert was not found');
    alert.isRead = true;
    return { success: true };
  }),
];
