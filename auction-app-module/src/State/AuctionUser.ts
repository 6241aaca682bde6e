import type { SessionTokens } from '../Client/sessionHeaders';

export interface AuctionGroup {
  id: number;
  name?: string;
}

export interface Assignee {
  first_name?: string;
  email?: string;
  phone?: string;
  picture?: { url?: string };
}

export interface AuctionUserProfile {
  is_verified?: boolean;
  sys_generated_password?: boolean;
  /** The user also has a dealer account at the marketplace. */
  classified?: boolean;
}

export interface BuyingPreference {
  id: number;
  title: string;
  is_all_mmv?: boolean;
  car_preferences?: { id: number; make: { id: number; name?: string; select_value?: string } }[];
  assemblies?: { id: number; name: string; slug: string }[];
  min_year?: number;
  max_year?: number;
  min_mileage?: number;
  max_mileage?: number;
  min_price?: number;
  max_price?: number;
}

/** `original` may be the text "Restricted" in place of an address. */
export interface UserPicture {
  original?: string;
  url?: string;
}

/** A user as the back office sends it. */
export interface UserRecord {
  id: number;
  email: string;
  first_name?: string;
  phone?: string;
  is_active?: boolean;
  assignee?: Assignee | null;
  groups?: AuctionGroup[];
  auction_user_profile?: AuctionUserProfile | null;
  preferences?: BuyingPreference[];
  picture?: UserPicture | null;
  /** Credentials of the realtime database. They are never kept. */
  firebase_email?: string;
  firebase_password?: string;
}

/** The signed-in auction user. */
export interface AuctionUser extends SessionTokens {
  id: number;
  email: string;
  first_name?: string;
  phone?: string;
  assignee?: Assignee | null;
  isActive?: boolean;
  isVerified?: boolean;
  neverChangedPassword?: boolean;
  groups?: AuctionGroup[];
  auction_user_profile?: AuctionUserProfile | null;
  preferences?: BuyingPreference[];
}
