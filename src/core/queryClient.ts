import { kindOf } from '@sellvane/platform/requests/RequestError';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { defaultShouldDehydrateQuery, QueryClient } from '@tanstack/react-query';
import { getAccessToken, QUERY_CACHE_KEY, queryCacheStorage } from './storage';
import { currentLanguage } from './texts/Language';

const HOUR = 60 * 60 * 1000;

/** How long a result that no screen shows stays in memory. */
export const DEFAULT_CACHE_TIME = 24 * HOUR;
/** For figures that change slowly. */
export const STALE_TIME = HOUR;

/** A lost connection is worth another try; what the back end has answered, or the client has given up, is not. */
const isWorthRetrying = (failures: number, error: Error) => failures < 3 && kindOf(error) === 'cut';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { gcTime: DEFAULT_CACHE_TIME, retry: isWorthRetrying },
    // What memory must not keep, the device must not keep either.
    dehydrate: { shouldDehydrateQuery: query => defaultShouldDehydrateQuery(query) && query.gcTime > 0 },
  },
});

/** Keeps a copy of the server-state cache on the device, up to the end of the session: its writes come late. */
export const persister = createAsyncStoragePersister({
  storage: {
    ...queryCacheStorage,
    setItem: async (key, value) => {
      if (getAccessToken()) await queryCacheStorage.setItem(key, value);
    },
  },
  key: QUERY_CACHE_KEY,
});

/** The back end words its answers in the language of the request: a copy made in the other one is thrown away. */
export const persistOptions = { persister, buster: currentLanguage };
