import type { Product } from '../credits/prices';

export type ListingStatus = 'live' | 'paused' | 'rejected' | 'deleted' | 'archived';

export type Rating = 'is_high_performing' | 'is_average_performing' | 'is_low_performing';

export type ProductsInfo = {
  is_auto_premium: boolean;
  is_auto_feature: boolean;
  is_auto_refresh: boolean;
  is_auto_renew: boolean;
  will_auto_premium_on: string;
  will_auto_feature_on: string;
  will_auto_refresh_on: string;
  will_auto_renew_on: string;
  premium_expires_on: string;
  featured_expires_on: string;
};

/** A listing as the app gets it; the addresses in it lack their origin until they are sent. */
export type Listing = {
  id: string;
  legacy_id: number;
  object_id: string;
  title: string;
  make: string;
  model: string;
  trim: string;
  year: number;
  kilometers: number;
  price: number;
  thumbnail: string;
  listing_url: string;
  edit_url: string;
  status: ListingStatus;
  is_reserved: boolean;
  rejected_reason_code: string | null;
  posted_at: string;
  refreshed_at: string;
  expires_on: string;
  expiry_date: string;
  can_premium: boolean;
  can_feature: boolean;
  can_refresh: boolean;
  is_cotd_eligible: boolean;
  is_premium: boolean;
  is_featured: boolean;
  is_cotd_active: boolean;
  is_cotd_booked: boolean;
  cotd_booked_slots: string[];
  products_info: ProductsInfo;
  no_of_seats?: number;
  no_of_car_doors?: number;
  luggage_capacity?: number;
  rental_details?: { details: { rental_type: string; rental_price: number; unit: string }[] };
};

/** What the back end knows of a listing beside what it sends. */
export type StoredListing = Listing & {
  makeId: number;
  modelId: number;
  rating: Rating | null;
  /** A day is free for it. A call of its own tells. */
  can_be_cotd: boolean;
};

export type DocumentCode = 'EF' | 'EB' | 'TL';

export type AuctionProfile = {
  id: number;
  status: string;
  active_agreement_code: string;
  latest_auction_agreement_version: string;
};

export type AgentRecord = {
  status: string;
  agent_type: string;
  document_status: {
    uploaded: Partial<Record<DocumentCode, { status: string }>>;
    remaining: DocumentCode[];
  };
  representative: { name: string; mobile: string; email: string } | null;
  name: string;
  name_en: string;
  email: string;
  phone_number: string;
  logo: string;
  agent: { id: number; name: string };
};

export type PackageCredits = {
  total: number;
  used: number;
  products_breakdown: { product_slug: string; used: number }[];
};

export type CreditBucket = { slug: string; name: string; used: number; total: number; active: boolean };

/** Credits that were spent, or given back. */
export type LedgerEntry = {
  time: number;
  product: Product;
  action: 'placed' | 'auto_placed' | 'refunded';
  credits: number;
  listingId?: string;
  metadata?: { count?: number; price_from?: number; price_to?: number };
};

export type DealerPackage = {
  migrated_to_onepackage: boolean;
  credits: PackageCredits | CreditBucket[];
  live: { used: number; total: number };
  renews_at?: string;
  expires_at?: string;
  has_call_tracking_access: boolean;
};

export type DealerInformation = {
  agent_info?: DealerPackage;
  accounts: {
    agent_profile_exists: boolean;
    is_active_auto_agent: boolean;
    is_rental_agent: boolean;
    auto_agent: AgentRecord | null;
    rental_agent: AgentRecord | null;
    auction_profile: AuctionProfile | null;
  };
};

/** A body that shuts somebody out: the error code, and whom to call. */
export type Refusal = {
  error_code: 40001 | 40002;
  representative?: { mobile: string };
  auction_profile?: AuctionProfile;
  auction_profile_status?: string;
};

export type InboxNotification = {
  id: number;
  status: 'unread' | 'seen' | 'read';
  en: [title: string, description: string];
  ar: [title: string, description: string];
  link: string;
};

export type Employee = { id: number; employee: string; employee_name: string; role: string; group: number };

/** A dealer account: a business with its package, its documents and its listings. */
export type Dealer = {
  userId: number;
  /** Its name in the auction back office. */
  auctionUserId: number;
  contact: { name: string; email: string; phone: string };
  information: DealerInformation;
  /** Answered in place of everything else while it is set. */
  refusal: Refusal | null;
  readonly listings: StoredListing[];
  /** Newest first. Every credit figure adds up from it; `spendCredits` writes it. */
  readonly ledger: LedgerEntry[];
  documents: UserDocument[];
  /** The deposit package chosen for the checkout. */
  depositId: number | null;
  /** Made when it is first asked for. */
  inbox?: InboxNotification[];
  employees?: Employee[];
};

/** "SA" is the signed auction agreement. The address lacks its origin until it is sent. */
export type UserDocument = { document_type: DocumentCode | 'SA'; document: string };

export type AgencyAccount = {
  agent_user_id: number;
  agent_email: string;
  agent_name: string;
  is_auto_agent: boolean;
  permission_group_id: { codename: string }[];
};

/** Somebody who can sign in. Their own dealer account has the same `userId`. */
export type Person = {
  userId: number;
  email: string;
  /** What this account is good for, as the start prints it. */
  about: string;
  password: string;
  name: string;
  phone: string;
  isStaff: boolean;
  isRentalAgent: boolean;
  /** Answered in place of the tokens while it is set. */
  refusal: Refusal | null;
  agencies: AgencyAccount[];
  /** The account that the last call was about. The web pages, which know only the person, follow it. */
  actsFor: number;
  /** The groups of notifications that are switched off, once they have chosen. */
  mutedGroups?: number[];
};
