import { kindOf } from '@sellvane/platform/requests/RequestError';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { defaultShouldDehydrateQuery, QueryClient, type QueryState } from '@tanstack/react-query';
import type { PersistedClient } from '@tanstack/react-query-persist-client';
import {
  getAccessToken,
  QUERY_CACHE_KEY,
  readQueryCache,
  removeQueryCache,
  writeQueryCache,
} from './storage';
import { currentLanguage } from './texts/Language';

const HOUR = 60 * 60 * 1000;

/** How long a result that no screen shows stays in memory. */
export const DEFAULT_CACHE_TIME = 24 * HOUR;
/** For figures that change slowly. */
export const STALE_TIME = HOUR;

/** A lost connection is worth another try; what the back end has answered, or the client has given up, is not. */
const isWorthRetrying = (failures: number, error: Error) => failures < 3 && kindOf(error) === 'cut';

/** Counted from the answer. In memory the time begins anew with each start, so with daily use no result would expire. */
const isInTime = ({ state }: { state: QueryState }) => Date.now() - state.dataUpdatedAt < DEFAULT_CACHE_TIME;

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { gcTime: DEFAULT_CACHE_TIME, retry: isWorthRetrying },
    dehydrate: {
      // What memory must not keep, the device must not keep either.
      shouldDehydrateQuery: query =>
        defaultShouldDehydrateQuery(query) && query.gcTime > 0 && isInTime(query),
    },
  },
});

function readCopy(text: string): PersistedClient {
  const copy = JSON.parse(text) as PersistedClient;
  const { clientState } = copy;
  return { ...copy, clientState: { ...clientState, queries: clientState.queries.filter(isInTime) } };
}

/** Keeps a copy of the server-state cache on the device, up to the end of the session: its writes come late. */
export const persister = createAsyncStoragePersister({
  storage: {
    getItem: async () => readQueryCache(),
    setItem: async (_, copy) => {
      if (getAccessToken()) writeQueryCache(copy);
    },
    removeItem: async () => removeQueryCache(),
  },
  key: QUERY_CACHE_KEY,
  deserialize: readCopy,
});

/** The back end words its answers in the language of the request: a copy made in the other one is thrown away. */
export const persistOptions = { persister, buster: currentLanguage };
