/*
 * Lists what a booked car can be charged for and checks a buyer's choice against that list.
 * `feeRefusal` compares the amount with the sum from `totalOf`, which the seeded bookings use too,
 * so both follow one price list.
 */
import { dirhams } from '../auctions/money';
import type { AuctionCar, Expense } from '../auctions/types';

export const LABELS = [
  { id: 31, name: 'Emirates ID front', slug: 'emirates-id-front' },
  { id: 32, name: 'Emirates ID back', slug: 'emirates-id-back' },
] as const;

/**
 * The position sets id and price: Dubai is 7010 at 300, Fujairah 7015 at 550. A city put in
 * between would shift those after it.
 */
const CITIES = ['Dubai', 'Abu Dhabi', 'Sharjah', 'Ajman', 'Ras Al Khaimah', 'Fujairah'];

/** What can be charged for a car. Delivery costs least within the city of its yard. */
export const expensesOf = ({ yard }: AuctionCar, adminFee: number): Expense[] => [
  { id: 7001, name: 'admin fee', type: 'fixed', price: adminFee, listPrice: adminFee + 450 },
  { id: 7002, name: 'ownership transfer', type: 'fixed', price: 400 },
  { id: 7003, name: 'Vehicle passing', type: 'additional', price: 150, listPrice: 200 },
  { id: 7004, name: 'Full detailing', type: 'additional', price: 350 },
  { id: 7005, name: 'Three-month warranty', type: 'additional', price: 1200 },
  ...CITIES.map((name, i): Expense => ({
    id: 7010 + i,
    name: `Delivery to ${name}`,
    type: 'door_step_delivery',
    price: name === yard.city ? 200 : 300 + i * 50,
    city: { id: 2 + i, name },
  })),
  { id: 7020, name: 'Self pick up', type: 'pick_up_delivery', price: 0 },
];

export const totalOf = (offerAmount: number, expenses: Expense[]) =>
  expenses.reduce((sum, { price }) => sum + price, offerAmount);

/** Why a booking of these expenses for this amount does not do, if so. */
export function feeRefusal(offered: Expense[], ids: unknown[], offerAmount: number, amount: unknown) {
  // Filtering the offered list finds an expense once however often it is named, so an unknown or
  // repeated id leaves fewer expenses than ids.
  const chosen = offered.filter(({ id }) => ids.includes(id));
  if (chosen.length !== ids.length) return 'An expense is unknown or named twice';
  if (offered.some(each => each.type === 'fixed' && !chosen.includes(each))) return 'A fixed fee is missing';
  // Self pick up has the type `pick_up_delivery`, so it counts as a way of delivery here.
  if (chosen.filter(({ type }) => type.endsWith('delivery')).length !== 1)
    return 'Choose one way of delivery';
  const total = totalOf(offerAmount, chosen);
  return amount === total ? null : `The amount must be ${dirhams(total)}`;
}
