import { getPaidDeposits, savePaidDeposits } from '#/core/storage';

/** Banks tell the marketplace of a payment later than the payer. */
const TIME_TO_ARRIVE = 15 * 60 * 1000;

/** Notes what the checkout has said last of an auction profile's deposit. */
export const noteDeposit = (profileId: number, isPaid: boolean) =>
  savePaidDeposits({ ...getPaidDeposits(), [profileId]: isPaid ? Date.now() : 0 });

/** Whether a deposit was paid of which the marketplace may not know yet. A clock that is put back holds nobody up for long. */
export const isDepositOnItsWay = (profileId: number) =>
  Math.abs(Date.now() - (getPaidDeposits()[profileId] ?? 0)) < TIME_TO_ARRIVE;
