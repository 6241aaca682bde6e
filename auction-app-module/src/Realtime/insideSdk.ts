import type { Database } from 'firebase/database';

/** What the SDK keeps to itself; see docs/workarounds.md. */
interface Inside {
  _repo: {
    stats_: { get: () => { bytes_received?: number } };
    /** In the order in which it asks for them again after a break, by their paths. */
    persistentConnection_: { listens: Map<string, unknown> };
  };
}

const repoOf = (database: Database) => (database as unknown as Inside)._repo;

/** A long list is only told once it is whole, but its parts are counted as they arrive. */
export const countReceived = (database: Database) => repoOf(database).stats_.get().bytes_received ?? 0;

/** After a break the price on the screen would come after all the lists that the screens behind it listen to. */
export function askForListsLast(database: Database) {
  const { listens } = repoOf(database).persistentConnection_;
  for (const [path, queries] of [...listens]) {
    const isList = path.lastIndexOf('/') === 0;
    if (!isList) continue;
    listens.delete(path);
    listens.set(path, queries);
  }
}
