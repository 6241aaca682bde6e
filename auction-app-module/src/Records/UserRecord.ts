import { flag, listOf, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';
import { readPreference } from './BuyingPreference';

/** `original` may be the text "Restricted" in place of an address. */
export const readUserPicture = record({ original: text, url: text });
export type UserPicture = Read<typeof readUserPicture>;

/** A user as the back office sends it. */
export const readUser = record(
  {
    id: wholeNumber,
    email: text,
    first_name: text,
    last_name: text,
    phone: text,
    is_active: flag,
    /** The relationship manager. */
    assignee: record({ first_name: text, email: text, phone: text, picture: readUserPicture }),
    groups: listOf(record({ id: wholeNumber, name: text }, 'id')),
    /** `classified`: the user also has a dealer account at the marketplace. */
    auction_user_profile: record({ is_verified: flag, sys_generated_password: flag, classified: flag }),
    preferences: listOf(readPreference),
    picture: readUserPicture,
    /** Credentials of the realtime database. They are never kept. */
    firebase_email: text,
    firebase_password: text,
  },
  'id',
);
export type UserRecord = Read<typeof readUser>;
