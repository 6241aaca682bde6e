/*
 * Gives the events of the auction screens a common set of parameters. Most builders here name
 * their screen, section and area and hand `eventParams` what is their own; it lays that over the
 * shared defaults and removes undefined values. Nothing is sent from here, and no state is kept.
 * The listing of negotiations stands apart and builds its record directly.
 */
import type { AuctionUser } from '../State/AuctionStore';

/**
 * Null and undefined are allowed, so an event can be built while nobody is signed in; the user's
 * fields are then left out.
 */
export type EventUser = Pick<AuctionUser, 'id' | 'groups'> | null | undefined;

/**
 * Extending the open record lets a builder add keys that are not declared here, such as
 * `filterValues`.
 */
export interface AuctionEventParams extends Record<string, unknown> {
  screen?: string;
  screen_Section?: string;
  user_id?: number;
  source?: 'mobile';
  event_Name?: string;
  /** The user's groups as JSON. */
  dealersGroup?: string;
  /**
   * 'tap' is the default; a builder's own value replaces it because its fields are spread last.
   */
  action?: 'tap' | 'pull' | 'launch';
  appSections?: string;
  button_Action?: string;
}

/** What all events share. A field without a value is left out. */
export const eventParams = (
  name: string,
  [screen, screen_Section, appSections]: [screen: string, section: string, area: string],
  own: AuctionEventParams,
): AuctionEventParams =>
  Object.fromEntries(
    Object.entries({
      screen,
      screen_Section,
      source: 'mobile',
      event_Name: name,
      action: 'tap',
      appSections,
      ...own,
    }).filter(([, value]) => value !== undefined),
  );

/**
 * JSON.stringify gives undefined for undefined, so a user without groups sends no `dealersGroup`.
 * An empty list does send one, as "[]".
 */
const withGroups = (user: EventUser) => ({ user_id: user?.id, dealersGroup: JSON.stringify(user?.groups) });

export const auctionListingEvent = (user: EventUser, name: string) =>
  eventParams(name, ['Auctions Home', 'Auctions', 'Auctions'], withGroups(user));

export const auctionBookingsEvent = (
  user: EventUser,
  name: string,
  section: string,
  button_Action?: string,
) => eventParams(name, ['Bookings', section, 'Bookings'], { ...withGroups(user), button_Action });

export const auctionNegotiationsEvent = (user: EventUser, name: string) =>
  eventParams(name, ['Negotiations', 'Negotiations', 'Negotiations'], {
    ...withGroups(user),
    action: 'pull',
  });

export const auctionFilterEvents = (user: EventUser, name: string, filterValues?: unknown) =>
  eventParams(name, ['Filters', 'Auctions', 'Filters'], { ...withGroups(user), filterValues });

/**
 * Carries the user's id but not the groups, as the invoices' events do.
 */
export const auctionMoreTabEvents = (user: EventUser, name: string, button_Action?: string) =>
  eventParams(name, ['More Menu', 'More Menu Listing', 'More'], { user_id: user?.id, button_Action });

export const auctionProfileEvents = (name: string, button_Action?: string) =>
  eventParams(name, ['Profile Page', 'Profile Page', 'Profile Page'], { button_Action });

export const auctionInvoicesEvents = (user: EventUser, name: string) =>
  eventParams(name, ['Invoices', 'Invoices', 'Invoices'], {
    user_id: user?.id,
    button_Action: 'View Invoice',
  });

export const preferenceEvent = (user: EventUser, name: string) =>
  eventParams(name, ['Update Preference', 'Preferences', 'Preferences'], withGroups(user));

/** For the events that tell how the sign-in to the realtime database went. */
export const firebaseEvent = (user: EventUser, name: string) =>
  eventParams(name, ['Custom Hook', 'Custom Hook Launch App', 'Auctions'], {
    ...withGroups(user),
    action: 'launch',
  });

/**
 * Does not pass through `eventParams`: there is no source or event name, the section's key is
 * `screenSection`, and an undefined `action` stays as a key. Keys in `extra` replace the ones
 * before them.
 */
export const negotiationListingEvents = (
  screen = '',
  action?: string,
  screenSection = '',
  extra: object = {},
) => ({
  screen,
  action,
  screenSection,
  ...extra,
});
