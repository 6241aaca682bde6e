import type { Car } from '../world/listings';
import type { Random } from '../world/random';

/** Times are epoch milliseconds, amounts whole dirhams. `records.ts` turns all this into what the app reads. */

export type Bid = { id: number; bidderId: number; amount: number };

export type AutomaticBid = { id: number; bidderId: number; maximum: number; isActive: boolean };

export type NegotiationStatus = 'pending' | 'accepted' | 'rejected' | 'timeout' | 'rejected-auction-cycle';

export type NegotiationOffer = { by: 'bidder' | 'seller'; amount: number; at: number };

export type Negotiation = {
  id: number;
  bidderId: number;
  status: NegotiationStatus;
  /** Oldest first. The first is the bid with which the auction ended. */
  offers: [NegotiationOffer, ...NegotiationOffer[]];
  /** When the seller answers next; null while the seller waits. */
  sellerActsAt: number | null;
};

/** The won offer. One that was agreed in a negotiation is final once the seller has confirmed it. */
export type Sale = {
  id: number;
  bidderId: number;
  amount: number;
  isFinal: boolean;
  bookingId: number | null;
};

export type AuctionCar = Car & {
  assembly: string;
  engineCapacity: number;
  yard: { city: string; cityArabic: string; address: string };
};

/** An auction with everything that came of it. */
export type Auction = {
  id: number;
  status: 'upcoming' | 'live' | 'completed';
  car: AuctionCar;
  groupIds: number[];
  startsAt: number;
  endsAt: number;
  opening: number;
  step: number;
  expectation: number;
  adminFee: number;
  /** Oldest first, so the last one leads. */
  bids: Bid[];
  /** Oldest first, one a bidder. */
  automaticBids: AutomaticBid[];
  negotiation: Negotiation | null;
  sale: Sale | null;
  /** The most that the simulated bidders pay, and when one of them looks in next; null keeps them away. */
  rivals: { limit: number; actAt: number | null };
};

export type AlertKind = 'started' | 'extended' | 'outbid' | 'ended' | 'won' | 'negotiation' | 'manager';

export type Alert = {
  id: number;
  bidderId: number;
  kind: AlertKind;
  heading: string;
  text: string;
  auctionId?: number;
  negotiationId?: number;
  at: number;
  isRead: boolean;
};

export type Bounds = Record<`${'min' | 'max'}_${'year' | 'mileage' | 'price'}`, number>;

export type Preference = {
  id: number;
  bidderId: number;
  title: string;
  isAllMakes: boolean;
  makes: { id: number; makeId: number }[];
  assemblyIds: number[];
  bounds: Bounds;
};

/** What belongs to a bidder and to no single auction gets a field here, beside the alerts, and its seed in `seed.ts`. */
export type AuctionHouse = {
  auctions: Map<number, Auction>;
  alerts: Alert[];
  bookings: Booking[];
  preferences: Preference[];
  /** How many of them a bidder may keep. */
  maxPreferences: number;
  nextId: Record<
    'auction' | 'bid' | 'automaticBid' | 'alert' | 'booking' | 'preference' | 'preferredMake',
    number
  >;
  random: Random;
};

export type BookingStatus = 'pending-payment' | 'in-transfer' | 'delivered';

/** A stored picture. Identity cards have the label of their side. */
export type Paper = { id: number; fileName: string; type: string; labelId: number | null; path: string };

/** A booked car. It holds what it needs of its auction, which it outlives. */
export type Booking = {
  id: number;
  bidderId: number;
  status: BookingStatus;
  createdAt: number;
  car: AuctionCar;
  inventoryId: number;
  expectation: number;
  offer: { id: number; amount: number };
  /** The offer's amount and the expenses. */
  amount: number;
  expenses: Expense[];
  receiver: { name: string; email: string; phone: string; address: string };
  point: { latitude: number; longitude: number } | null;
  proofs: Paper[];
  documents: Paper[];
};

export type Expense = {
  id: number;
  name: string;
  type: 'fixed' | 'additional' | 'door_step_delivery' | 'pick_up_delivery';
  price: number;
  /** What it costs without the auction's discount. */
  listPrice?: number;
  city?: { id: number; name: string };
};
