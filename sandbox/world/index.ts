import { nodesOfHouse } from '../auctions/nodes';
import { makeAuctionHouse } from '../auctions/seed';
import type { AuctionHouse } from '../auctions/types';
import type { Visit } from '../credits/photographers';
import { type Faults, makeFaults } from '../faults';
import type { CallRequest, StoredFile, UploadedFile } from '../http/request';
import { makePushStream, type PushStream } from '../push';
import { type Connections, makeConnections } from '../realtime/connections';
import { makeRealtimeDatabase, type RealtimeDatabase } from '../realtime/database';
import { makeTokenState, type TokenState } from '../tokens';
import { type Flags, makeFlags } from './flags';
import { makePeople } from './people';
import type { Dealer, Person } from './types';

type WorldData = {
  /** By e-mail. */
  people: Map<string, Person>;
  /** By the user id of the account. */
  dealers: Map<number, Dealer>;
  house: AuctionHouse;
  flags: Flags;
  /** Uploaded files by their path. */
  files: Map<string, StoredFile>;
  /** Files sent to the storage, by the id that the back office gave them. */
  uploads: Map<number, { fileName: string; labelId: number | null; file: StoredFile | null }>;
  /** The upload that is a bidder's picture, by the auction's user id. */
  avatars: Map<number, number>;
  /** The slots that are booked. */
  photographerVisits: Visit[];
  tokens: TokenState;
  requests: RecordedRequest[];
};

export type RecordedRequest = {
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
  /** null until it is answered, and for ever when the connection was dropped. */
  status: number | null;
  at: string;
};

/** Everything that the calls read and change: plain data, and the few things that outlive a reset. */
export type World = WorldData & {
  realtime: RealtimeDatabase;
  connections: Connections;
  push: PushStream;
  faults: Faults;
  reset(): void;
  record(request: CallRequest): RecordedRequest;
  keepFile(file: File, bytes: Uint8Array): UploadedFile;
};

export function makeWorld(): World {
  const world: World = {
    ...makeWorldData(Date.now()),
    realtime: makeRealtimeDatabase(),
    connections: makeConnections(),
    push: makePushStream(),
    faults: makeFaults(),
    reset() {
      Object.assign(world, makeWorldData(Date.now()));
      world.faults.clear();
      world.connections.mend();
      world.realtime.replace(nodesOfHouse(world.house));
    },
    record({ method, path, query, headers, body }) {
      const entry: RecordedRequest = {
        method,
        path,
        query: plainQuery(query),
        headers,
        body,
        status: null,
        at: new Date().toISOString(),
      };
      world.requests.push(entry);
      return entry;
    },
    keepFile({ name, type, size }, bytes) {
      const href = `/files/${world.files.size + 1}/${encodeURIComponent(name)}`;
      world.files.set(href, { type, bytes });
      return { name, type, size, href };
    },
  };
  world.realtime.replace(nodesOfHouse(world.house));
  return world;
}

/** The seed world as it is at `now`: always the same, with its dates counted from then. */
function makeWorldData(now: number): WorldData {
  const { people, dealers } = makePeople(now);
  return {
    people: new Map(people.map(person => [person.email, person])),
    dealers: new Map(dealers.map(dealer => [dealer.userId, dealer])),
    house: makeAuctionHouse(dealers, now),
    flags: makeFlags(),
    files: new Map(),
    uploads: new Map(),
    avatars: new Map(),
    photographerVisits: [],
    tokens: makeTokenState(),
    requests: [],
  };
}

/** A repeated parameter gives a list. */
function plainQuery(query: URLSearchParams) {
  return Object.fromEntries(
    [...new Set(query.keys())].map(name => {
      const values = query.getAll(name);
      return [name, values.length > 1 ? values : values[0]!];
    }),
  );
}
