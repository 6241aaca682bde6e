/*
 * Reads the user's record and picture, changes name and picture, and handles notifications. User
 * records come from two addresses: the auction one gives the record that preferences are taken
 * from, the general one is read for the picture alone.
 */
import { record } from '@sellvane/platform/readers';
import { GET, PUT } from '../Client/performRequest';
import { readNotification } from '../Records/AuctionNotification';
import { readUser, readUserPicture, type UserRecord } from '../Records/UserRecord';
import { at, callBackOffice, field, getPage, readMessage } from './callBackOffice';

export const getUserDetail = ({ id }: Pick<UserRecord, 'id'>) =>
  callBackOffice(GET, at`api/auction/auction_users/${id}`, field('user', readUser));

/**
 * No field is named as required, so a user without a picture can still be read.
 */
const readPictured = field('user', record({ picture: readUserPicture }));

export const getUserDetails = (userId: number) => callBackOffice(GET, at`api/users/${userId}`, readPictured);

interface AvatarChange extends Pick<UserRecord, 'id' | 'first_name' | 'last_name'> {
  /** Null removes the picture. */
  picture_id?: number | null;
}

/**
 * The names go out along with the picture, and the answer is read the same way as in
 * getUserDetails.
 */
export const addAavatar = ({ id, first_name, last_name, picture_id }: AvatarChange) =>
  callBackOffice(PUT, at`api/users/${id}`, readPictured, { user: { first_name, last_name, picture_id } });

export const getUserNotifications = (page?: number) =>
  getPage(
    at`api/notifications/my_notifications` + (page ? `?page=${page}` : ''),
    'notifications',
    readNotification,
    page,
  );

export const markNotificationAsRead = (notificationId: number) =>
  callBackOffice(PUT, at`api/notifications/${notificationId}/mark_as_read`, readMessage);
