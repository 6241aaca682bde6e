import type { AuctionCar } from '../auctions/types';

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
