import AsyncStorage from '@react-native-async-storage/async-storage';
import { type ChangeKind, createChanges, type Trace } from '@sellvane/platform/requests/changes';
import { getNetworkState } from '../Client/networkState';
import { isNetworkAvailable, offlineFailure } from '../Client/showConnectionAlert';
import { getCurrentSession } from '../Session/currentSession';

const KEY = 'AuctionOpenChanges';

/** Sends a change that costs or binds, and finds out what became of it when its answer gets lost. */
export const { change, watch: watchChanges } = createChanges({
  readOwner: () => getCurrentSession().externalId ?? '',
  readMark: getCurrentSession,
  store: {
    read: () => AsyncStorage.getItem(KEY),
    write: text => AsyncStorage.setItem(KEY, text),
  },
});

/** What is chosen for a car keeps its name: its outcome may be found when the bidder is elsewhere. */
export interface ForCar {
  car?: string;
}

/** A kind of change that the back office is asked about. Nobody has asked for its looks, so they show no alert. */
export const changeKind = <Chosen, Found extends Trace, Result>(
  kind: ChangeKind<Chosen, Found, Result>,
): ChangeKind<Chosen, Found, Result> => ({
  ...kind,
  async look(thing) {
    if (!isNetworkAvailable(await getNetworkState())) throw offlineFailure();
    return kind.look(thing);
  },
});
