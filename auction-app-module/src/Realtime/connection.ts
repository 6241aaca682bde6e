import { RequestError } from '@sellvane/platform/requests/RequestError';
import { ConfigManager } from '../Config/ConfigManager';
import { correctClock } from '../Time/useClock';
import { loadSdk } from './loadSdk';

type Sdk = typeof import('./sdk');
export type RealtimeConnection = Sdk & ReturnType<Sdk['connect']>;

let connection: Promise<RealtimeConnection> | undefined;
let auth: RealtimeConnection['auth'] | undefined;

export const isConnected = () => Boolean(connection);

export const isSomebodySignedIn = () => Boolean(auth?.currentUser);

/** Opens the database on first use. */
export function connect(): Promise<RealtimeConnection> {
  connection ??= load().catch((failure: unknown) => {
    connection = undefined;
    throw failure;
  });
  return connection;
}

async function load() {
  const settings = ConfigManager.realtime;
  if (!settings) throw new Error('This build has no realtime database');
  const sdk = await loadSdk().catch((failure: unknown) => {
    // In a browser, the code itself comes over the network.
    throw new RequestError('cut', String(failure));
  });
  const opened = { ...sdk, ...sdk.connect(settings) };
  auth = opened.auth;
  const { database, onValue, ref } = opened;
  const takeTime = () =>
    onValue(ref(database, '.info/serverTimeOffset'), ahead => correctClock(Number(ahead.val())), {
      onlyOnce: true,
    });
  // The database tells its time when a connection opens. A listener that stays would miss a time equal to the last.
  onValue(ref(database, '.info/connected'), isOpen => isOpen.val() && takeTime());
  return opened;
}
