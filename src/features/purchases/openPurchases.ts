import type { OpenPurchase } from '#/core/storage';

/** What the device keeps. */
export interface PurchaseStore {
  read: () => { purchases: OpenPurchase[] };
  write: (record: { purchases: OpenPurchase[] }) => void;
}

/** Back ends have finished purchases so long after they were sent. */
const TIME_TO_WORK = 60_000;
/** Longer ago, what the back end shows may as well be a colleague's. */
const HALF_A_DAY = 12 * 60 * 60 * 1000;

/** The open purchases of everybody who uses this device. */
export function keepOpenPurchases(store: PurchaseStore) {
  /** Those of this run. A full device cannot keep them, and another tab deletes those that it has told of. */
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
    store.write({ purchases: change(store.read().purchases).filter(isRecent) });
  }

  const beingSent = new Set<number>();

  const read = () => [...own, ...store.read().purchases.filter(isForeign)].filter(isRecent);

  return {
    beingSent,
    read,
    add: (purchase: OpenPurchase) => update(all => [...all, purchase]),
    /**
     * Closes a purchase for the things that were looked at, whether they were bought or not. What was bought is closed for all
     * tries, but for those that are just being sent. Returns whether anything was still open: nobody is told twice.
     */
    settle({ id, owner, kind }: OpenPurchase, bought: string[], lookedAt = bought) {
      const isTry = (each: OpenPurchase) =>
        each.owner === owner && each.kind === kind && !beingSent.has(each.id);
      const closedFor = (each: OpenPurchase) => (each.id === id ? lookedAt : isTry(each) ? bought : []);
      const wasOpen = read().some(each => each.things.some(thing => closedFor(each).includes(thing)));
      update(all =>
        all.flatMap(each => {
          const things = each.things.filter(thing => !closedFor(each).includes(thing));
          return things.length ? { ...each, things } : [];
        }),
      );
      return wasOpen;
    },
    isAtWork: (purchase: OpenPurchase) => ageOf(purchase) < TIME_TO_WORK,
    /** The back end has answered: it is no longer at work. */
    endWork: ({ id }: OpenPurchase) => void sentAt.set(id, performance.now() - TIME_TO_WORK),
  };
}
