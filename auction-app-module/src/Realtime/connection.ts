import { RequestError } from '@sellvane/platform/requests/RequestError';
import { ConfigManager } from '../Config/ConfigManager';
import { loadSdk } from './loadSdk';

type Sdk = typeof import('./sdk');
export type RealtimeConnection = Sdk & ReturnType<Sdk['connect']>;

let connection: Promise<RealtimeConnection> | undefined;

export const isConnected = () => Boolean(connection);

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
  return { ...sdk, ...sdk.connect(settings) };
}
