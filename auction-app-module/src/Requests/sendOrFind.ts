import { type Change, createSendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { getNetworkState } from '../Client/networkState';
import { isNetworkAvailable, offlineFailure } from '../Client/showConnectionAlert';
import { getCurrentSession } from '../Session/currentSession';

const send = createSendOrFind(getCurrentSession);

/** Sends a change that costs or binds, and finds out what became of it when its answer gets lost. */
export const sendOrFind = <Result, Trace>({ search, ...change }: Change<Result, Trace>) =>
  send({ ...change, search: { ...search, findNew: () => inSilence(search.findNew) } });

/** Runs a look that the user has not asked for. Without a network, its request would show an alert. */
export async function inSilence<Found>(look: () => Promise<Found>) {
  if (!isNetworkAvailable(await getNetworkState())) throw offlineFailure();
  return look();
}
