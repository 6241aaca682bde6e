/*
 * Reads notifications page by page and marks single ones as read.
 */
import { PUT } from '../Client/methods';
import { readNotification } from '../Records/AuctionNotification';
import { at, callBackOffice, getPage, readMessage } from './callBackOffice';

/**
 * The page opens the query here, so andPage with its "&" would not fit.
 */
export const getUserNotifications = (page?: number) =>
  getPage(
    at`api/notifications/my_notifications` + (page ? `?page=${page}` : ''),
    'notifications',
    readNotification,
    page,
  );

export const markNotificationAsRead = (notificationId: number) =>
  callBackOffice(PUT, at`api/notifications/${notificationId}/mark_as_read`, readMessage);
