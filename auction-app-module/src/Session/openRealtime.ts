import { loginExternalUserFirebase } from '../Api/session';
import { firebaseEvent } from '../Analytics/firebaseEvent';
import { triggerEvent } from '../Analytics/triggerEvent';
import { getRealtimeEmail, signInToRealtime } from '../Realtime/realtimeUser';
import type { UserRecord } from '../State/AuctionUser';

/** The codes of an unknown user; projects that hide which addresses exist answer with the last one. */
const UNKNOWN_USER = ['auth/internal-error', 'auth/user-not-found', 'auth/invalid-credential'];

/**
 * Signs the user in to the realtime database, which guards the live auctions. The session stands without it:
 * what went wrong is told by an event only.
 */
export async function openRealtime(user: UserRecord, isStillWanted: () => boolean) {
  const tell = (event: string) => triggerEvent(event, firebaseEvent(user, event));
  const { firebase_email: email, firebase_password: password } = user;

  if (!email || !password) return tell('firebase_sign_in_fail_first');
  try {
    const signedIn = await getRealtimeEmail();
    if (signedIn?.toLowerCase() === email.toLowerCase()) return tell('firebase_sign_in_fail_first');
    if (isStillWanted()) await signInToRealtime(email, password);
  } catch (failure) {
    if (!UNKNOWN_USER.includes((failure as { code?: string }).code ?? '')) {
      return tell('firebase_sign_in_fail_third');
    }
    try {
      const { data } = await loginExternalUserFirebase(String(user.id), user.email);
      const { firebase_email, firebase_password } = data.user ?? {};
      if ((await getRealtimeEmail()) || !firebase_email || !firebase_password) {
        return tell('firebase_sign_in_fail_second');
      }
      if (isStillWanted()) await signInToRealtime(firebase_email, firebase_password);
    } catch {
      tell('firebase_sign_in_fail_forth');
    }
  }
}
