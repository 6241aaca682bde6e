import { initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  initializeAuth,
  signInWithEmailAndPassword,
  signOut,
  type Auth,
} from 'firebase/auth';
import {
  getDatabase,
  onChildAdded,
  onChildChanged,
  onChildRemoved,
  onValue,
  ref,
  type Database,
} from 'firebase/database';
import type { RealtimeSettings } from '../Config/ConfigManager';
import { persistence } from './persistence';

export { onChildAdded, onChildChanged, onChildRemoved, onValue, ref, signInWithEmailAndPassword, signOut };

export interface Connection {
  auth: Auth;
  database: Database;
}

export function connect({ apiKey, databaseURL, authEmulator }: RealtimeSettings): Connection {
  const app = initializeApp({ apiKey, databaseURL });
  // The sign-in comes first: the database takes its token from it.
  const auth = initializeAuth(app, { persistence });
  if (authEmulator) connectAuthEmulator(auth, authEmulator, { disableWarnings: true });
  return { auth, database: getDatabase(app) };
}
