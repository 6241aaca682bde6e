/** Every bidder with an account is in these groups. */
export const GROUPS = [
  { id: 3, name: 'Gold Dealers' },
  { id: 7, name: 'Dubai' },
];

export const isOpenToBidders = (groupIds: number[]) => GROUPS.some(({ id }) => groupIds.includes(id));

/** The simulated bidders. They have no account, so they get neither alerts nor realtime nodes. */
export const RIVALS = [5120, 5133, 5147, 5162] as const;

export const isRival = (bidderId: number) => RIVALS.some(id => id === bidderId);

export const SELLER_ID = 77;
