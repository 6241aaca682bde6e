import { getNetworkState } from './networkState';
import { isNetworkAvailable, offlineFailure } from './showConnectionAlert';

/** Asks for what the user has not asked for: without a network it fails, and shows no alert about that. */
export async function quietly<Answer>(ask: () => Promise<Answer>) {
  if (!isNetworkAvailable(await getNetworkState())) throw offlineFailure();
  return ask();
}
