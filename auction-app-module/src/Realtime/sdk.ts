import { initializeApp } from 'firebase/app';
import { type Auth, connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { type Database, forceWebSockets, getDatabase } from 'firebase/database';
import type { RealtimeSettings } from '../Config/ConfigManager';
import { persistence } from './persistence';

export {
  get,
  goOffline,
  goOnline,
  onChildAdded,
  onChildChanged,
  onChildRemoved,
  onValue,
  ref,
} from 'firebase/database';
export { signInWithEmailAndPassword, signOut } from 'firebase/auth';

export interface Connection {
  auth: Auth;
  database: Database;
}

export function connect({ apiKey, databaseURL, authEmulator }: RealtimeSettings): Connection {
  const app = initializeApp({ apiKey, databaseURL });
  // The sign-in comes first: the database takes its token from it.
  const auth = initializeAuth(app, { persistence });
  if (authEmulator) {
    connectAuthEmulator(auth, authEmulator, { disableWarnings: true });
    // After one failed connection a browser would go over to long polling, which a local back end does not speak.
    forceWebSockets();
  }
  return { auth, database: getDatabase(app) };
}
