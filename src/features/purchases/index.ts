import { sessionOwner } from '#/core/client';
import { useCloseToast } from '#/core/state/toastState';
import { getOpenPurchases, saveOpenPurchases, sessionMark } from '#/core/storage';
import { createPurchases } from './createPurchases';
import { listingPurchases } from './listingPurchases';
import { photographers } from './photographers';

export type { Made } from './createPurchases';
export { type AutomaticChoice, listingPurchases } from './listingPurchases';
export { fetchNewestPayment, VISIT, type Visit } from './photographers';

/** Whatever costs money and could be paid twice. */
export const purchaseKinds = { ...listingPurchases, photographers };

const store = { read: getOpenPurchases, write: saveOpenPurchases };
export const {
  buy,
  watch: watchPurchases,
  found: foundPurchases,
} = createPurchases(purchaseKinds, sessionOwner, sessionMark, store);

/** What a toast says of the last try would seem to be about this one. */
export function useBuy(): typeof buy {
  const closeToast = useCloseToast();
  return (...purchase) => {
    closeToast();
    return buy(...purchase);
  };
}
