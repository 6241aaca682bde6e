import { type Change, createSendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { getNetworkState } from '../Client/networkState';
import { isNetworkAvailable, offlineFailure } from '../Client/showConnectionAlert';
import { getCurrentSession } from '../Session/currentSession';

const send = createSendOrFind(getCurrentSession);

/**
 * Sends a change that costs or binds, and finds out what became of it when its answer gets lost. It looks in silence: a
 * request without a network would show an alert.
 */
export const sendOrFind = <Result, Trace>({ search, ...change }: Change<Result, Trace>) =>
  send({
    ...change,
    search: {
      ...search,
      findNew: async () => {
        if (!isNetworkAvailable(await getNetworkState())) throw offlineFailure();
        return search.findNew();
      },
    },
  });
