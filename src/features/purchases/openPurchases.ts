import { getOpenPurchases, type OpenPurchase, saveOpenPurchases } from '#/core/storage';

/** What the device keeps. */
interface PurchaseStore {
  read: () => { purchases: OpenPurchase[] };
  write: (record: { purchases: OpenPurchase[] }) => void;
}

/** Back ends have finished purchases so long after they were sent. */
const TIME_TO_WORK = 60_000;
/** Longer ago, what the back end shows may as well be a colleague's. */
const HALF_A_DAY = 12 * 60 * 60 * 1000;

/** The open purchases of everybody who uses this device. */
export function keepOpenPurchases(store: PurchaseStore) {
  /**
   * Those of this run, since a full device keeps none. What was settled stays, without its things: a press that was still
   * looking must learn that it was sent.
   */
  let own: OpenPurchase[] = [];
  /** When they were sent, by a clock that nobody puts right. */
  const sentAt = new Map<number, number>();

  function ageOf({ id, at }: OpenPurchase) {
    const now = performance.now();
    if (!sentAt.has(id)) sentAt.set(id, now - Math.abs(Date.now() - at));
    return now - sentAt.get(id)!;
  }

  const isRecent = (purchase: OpenPurchase) => ageOf(purchase) < HALF_A_DAY;
  const isForeign = ({ id }: OpenPurchase) => own.every(each => each.id !== id);

  function update(change: (purchases: OpenPurchase[]) => OpenPurchase[]) {
    own = change(own);
    const kept = change(store.read().purchases);
    store.write({ purchases: kept.filter(each => each.things.length > 0 && isRecent(each)) });
  }

  return {
    /** For the start of the app: later on somebody may put the device's clock right, which alone knows of earlier runs. */
    noteAges: () => store.read().purchases.forEach(ageOf),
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
