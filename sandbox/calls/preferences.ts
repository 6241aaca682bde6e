/*
 * Lets a bidder list, make, change and delete auction preferences, and serves the list of makes to
 * choose from. Updates go through one function that tells the cases apart by the id and the delete
 * mark, then replaces the house's whole list. After a successful update the time is written to the
 * realtime store under the bidder's id.
 */
import { MAKE_LIST } from '../auctions/makes';
import {
  changedPreference,
  type PreferenceChange,
  preferenceRecordsOf,
  preferenceRefusal,
  preferencesOf,
} from '../auctions/preferences';
import type { AuctionHouse } from '../auctions/types';
import { route } from '../http/route';
import { bidderOf, ownerOf } from './auction';
import { fail, obey, wrapped } from './backOffice';

/** Makes, changes or deletes one preference. */
function apply(house: AuctionHouse, bidderId: number, change: PreferenceChange) {
  // The search covers the bidder's own preferences alone, so the id of somebody else's counts as
  // not found.
  const own = preferencesOf(house, bidderId);
  const saved = own.find(({ id }) => id === change.id);
  // Without an id the change means a new preference. Deleting therefore needs an id that exists.
  if (!saved && (change.id || change._destroy)) throw fail(404, 'This preference was not found');
  // The limit holds for new preferences only; at the limit, those already kept can still be
  // changed or deleted.
  if (!saved && own.length >= house.maxPreferences)
    throw fail(422, `You cannot keep more than ${house.maxPreferences} preferences`);
  if (!change._destroy) obey(preferenceRefusal(change));

  // For a new preference nothing was found, so this keeps the full list.
  const others = house.preferences.filter(preference => preference !== saved);
  // Sorting by id puts a changed preference back in its old place instead of at the end.
  house.preferences = change._destroy
    ? others
    : [...others, changedPreference(house, bidderId, saved, change)].sort((a, b) => a.id - b.id);
}

export const preferenceCalls = [
  route('GET', '/api/item_lists', (request, world) => {
    bidderOf(request, world);
    return { success: true, item_lists: request.query.get('q[select_key_eq]') === 'make' ? MAKE_LIST : [] };
  }),

  route('GET', '/api/auction/auction_users/{id}/preferences', (request, world) => ({
    preferences: preferenceRecordsOf(world.house, ownerOf(request, world).auctionUserId),
    max_preferences: world.house.maxPreferences,
  })),

  route('PUT', '/api/auction/auction_users/{id}/update_v1', (request, world) => {
    const bidderId = ownerOf(request, world).auctionUserId;
    // Only the first entry is applied. The Object calls turn a missing value into an empty object,
    // so reading a property from it does not throw.
    apply(world.house, bidderId, Object(Object(wrapped(request, 'user').preferences_attributes)[0]));
    // Comes after the change, so a refusal thrown by apply leaves the old time in place.
    world.realtime.write(`users/${bidderId}/preference_updated_at`, new Date().toISOString());
    return {
      user: { preferences: preferenceRecordsOf(world.house, bidderId) },
      message: 'Preference updated successfully',
    };
  }),

  route('POST', '/sandbox/preferences', ({ fields }, { house }) => {
    // Lowering the limit removes nothing; it only stops further additions.
    house.maxPreferences = Number(fields.max);
    return { max: house.maxPreferences };
  }),
];
