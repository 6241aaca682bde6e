/** What bidders can pay as a security deposit, and what it lets them buy. */
export const DEPOSITS = [
  deposit(301, 'Starter', 5000, 50_000, 100_000),
  deposit(302, 'Silver', 10_000, 100_000, 250_000),
  deposit(303, 'Gold', 20_000, 250_000, 600_000),
  deposit(304, 'Platinum', 35_000, 500_000, 1_200_000),
  deposit(305, 'Unlimited', 50_000, 2_000_000, 5_000_000),
];

function deposit(id: number, title: string, price: number, highestBid: number, highestTotal: number) {
  return {
    product_id: id,
    product_title: title,
    price,
    bidding_ceiling: highestBid,
    exposure_limit: highestTotal,
  };
}
