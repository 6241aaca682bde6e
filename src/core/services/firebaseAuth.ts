import { getApps } from 'firebase/app';
import { getAuth, signOut as signOutOf } from 'firebase/auth';

/** Ends the sign-in to the realtime database. Without one, no project was ever opened and there is nothing to end. */
export async function signOut() {
  const app = getApps().find(({ name }) => name === '[DEFAULT]');
  if (app) await signOutOf(getAuth(app));
}
