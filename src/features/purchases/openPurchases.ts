import { getOpenPurchases, type OpenPurchase, saveOpenPurchases } from '#/core/storage';

/** What the device keeps. */
interface PurchaseStore {
  read: () => { purchases: OpenPurchase[] };
  write: (record: { purchases: OpenPurchase[] }) => void;
}

/** A back end has finished by then what it was sent. */
export const TIME_TO_WORK = 60_000;
/** By then the screens have shown what became of it, and a newer purchase may as well be a colleague's. */
const AN_HOUR = 60 * 60 * 1000;

/** Whoever puts the device's clock back does not keep a purchase open for longer by it. */
const ageOf = ({ at }: OpenPurchase) => Math.abs(Date.now() - at);
const isRecent = (purchase: OpenPurchase) => ageOf(purchase) < AN_HOUR;

/** The open purchases of everybody who uses this device. */
export function keepOpenPurchases(store: PurchaseStore) {
  /**
   * Those of this run, since a full device keeps none. What was settled stays, without its things: a press that was still
   * looking must learn that it was sent.
   */
  let own: OpenPurchase[] = [];
  const isForeign = ({ id }: OpenPurchase) => own.every(each => each.id !== id);

  function update(change: (purchases: OpenPurchase[]) => OpenPurchase[]) {
    own = change(own);
    const kept = change(store.read().purchases);
    store.write({ purchases: kept.filter(each => each.things.length > 0 && isRecent(each)) });
  }

  return {
    read: () => [...own, ...store.read().purchases.filter(isForeign)].filter(isRecent),
    add: (purchase: OpenPurchase) => update(all => [...all, purchase]),
    /** Closes a purchase. One that was made closes every other try to buy the same for its things. */
    settle: ({ id, owner, kind, things: settled }: OpenPurchase, isMade: boolean) =>
      update(all =>
        all.map(each => {
          const isClosed = each.id === id || (isMade && each.owner === owner && each.kind === kind);
          return isClosed ? { ...each, things: each.things.filter(thing => !settled.includes(thing)) } : each;
        }),
      ),
    isAtWork: (purchase: OpenPurchase) => ageOf(purchase) < TIME_TO_WORK,
  };
}

export const openPurchases = keepOpenPurchases({ read: getOpenPurchases, write: saveOpenPurchases });
