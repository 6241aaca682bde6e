import type { UserRecord } from '../State/AuctionUser';

/** The parameters of the events that tell how the sign-in to the realtime database went. */
export const firebaseEvent = (user: Pick<UserRecord, 'id' | 'groups'>, name: string) => ({
  screen: 'Custom Hook',
  screen_Section: 'Custom Hook Launch App',
  user_id: user.id,
  source: 'mobile',
  event_Name: name,
  dealersGroup: user.groups && JSON.stringify(user.groups),
  action: 'launch',
  appSections: 'Auctions',
});
