/** "AED 48,000" */
export const dirhams = (amount: number) => `AED ${String(amount).replace(/\B(?=(\d{3})+$)/g, ',')}`;

export const roundTo = (amount: number, step: number) => Math.round(amount / step) * step;

/** Why an amount that somebody sent does not do, if so. `what` names it: "Your bid". */
export function amountRefusal(what: string, amount: number, least: number) {
  if (!Number.isSafeInteger(amount)) return `${what} must be a whole amount`;
  return amount < least ? `${what} must be at least ${dirhams(least)}` : null;
}
