import { inTurn } from '@sellvane/platform/requests/inTurn';
import { connect, isConnected } from './connection';
import { isUserKept } from './keptUser';

// A sign-out that began before a sign-in must not end after it.
const next = inTurn();

/** The e-mail of whoever is signed in to the realtime database. */
export const getRealtimeEmail = () =>
  next(async () => {
    const { auth } = await connect();
    await auth.authStateReady();
    return auth.currentUser?.email;
  });

export const signInToRealtime = (email: string, password: string) =>
  next(async () => {
    const { auth, signInWithEmailAndPassword } = await connect();
    await signInWithEmailAndPassword(auth, email, password);
  });

export const signOutOfRealtime = () =>
  next(async () => {
    if (!isConnected() && !(await isUserKept())) return;
    const { auth, signOut } = await connect();
    await signOut(auth);
  });
