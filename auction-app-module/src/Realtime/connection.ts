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
  const sdk = await loadSdk();
  return { ...sdk, ...sdk.connect(settings) };
}
