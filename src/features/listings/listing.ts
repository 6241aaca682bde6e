import { RENTAL_VAS_PRODUCTS } from '#/core/vocabulary';

export const LISTING_STATUS = {
  REJECTED: 'rejected',
  LIVE: 'live',
  PAUSED: 'paused',
  DELETED: 'deleted',
  ARCHIEVED: 'archived',
} as const;

export type ListingStatus = (typeof LISTING_STATUS)[keyof typeof LISTING_STATUS];

/** Which products are applied again by themselves, when next, and until when they last. Dates may be empty or missing. */
export interface ProductsInfo {
  is_auto_premium?: boolean;
  is_auto_feature?: boolean;
  is_auto_refresh?: boolean;
  is_auto_renew?: boolean;
  will_auto_premium_on?: string | null;
  will_auto_feature_on?: string | null;
  will_auto_refresh_on?: string | null;
  will_auto_renew_on?: string | null;
  premium_expires_on?: string | null;
  featured_expires_on?: string | null;
}

export interface RentalListingDetails {
  details?: { rental_type: string; rental_price: number; unit: string }[];
}

/** One of the dealer's ads. The back end leaves out what does not apply. */
export interface Listing {
  id: string;
  /** Every action and product request names a listing by it. */
  legacy_id: number;
  /** Texts joined by colons; the one before the last is the category's id. */
  object_id?: string;
  title?: string;
  make?: string;
  model?: string;
  trim?: string;
  year?: number;
  kilometers?: number;
  price?: number;
  thumbnail?: string;
  listing_url?: string;
  edit_url?: string;
  status?: ListingStatus;
  is_reserved?: boolean;
  rejected_reason_code?: string | number | null;
  posted_at?: string;
  refreshed_at?: string;
  expires_on?: string;
  expiry_date?: string;
  can_premium?: boolean;
  can_feature?: boolean;
  can_refresh?: boolean;
  is_cotd_eligible?: boolean;
  is_premium?: boolean;
  is_featured?: boolean;
  is_cotd_active?: boolean;
  is_cotd_booked?: boolean;
  cotd_booked_slots?: string[];
  products_info?: ProductsInfo;
  no_of_seats?: number | string;
  no_of_car_doors?: number | string;
  luggage_capacity?: number | string;
  rental_details?: RentalListingDetails;
  visibilityData?: { rating?: string };
  /** Set by the app itself: marked in select mode. */
  isSelected?: boolean;
  /** A car-of-the-day day is free for it. Most records leave it out, and `useFreeDay` asks. */
  can_be_cotd?: boolean;
}

/** What the back end says of a listing that no longer exists. */
export interface MissingListing {
  detail: string;
}

/** Ids also come with links and push messages, and end up in addresses. */
export const isListingId = (id: string | undefined): id is string => /^[\da-z-]+$/i.test(id ?? '');

/** Whether the listing's card carries a status badge: buyers do not see the ad, or cannot have the car. */
export const isFlagged = ({ status, is_reserved }: Listing) =>
  status === LISTING_STATUS.REJECTED || status === LISTING_STATUS.PAUSED || Boolean(is_reserved);

export type RentalProduct = (typeof RENTAL_VAS_PRODUCTS)[keyof typeof RENTAL_VAS_PRODUCTS];

/** What a car for rent is advertised as. */
export function getProductNameForRentalListing({ is_premium, is_featured }: Listing): RentalProduct {
  if (is_premium) return RENTAL_VAS_PRODUCTS.PREMIUM;
  return is_featured ? RENTAL_VAS_PRODUCTS.FEATURED : RENTAL_VAS_PRODUCTS.STANDARD;
}
