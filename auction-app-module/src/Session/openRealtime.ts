import { isUnanswered, kindOf } from '@sellvane/platform/requests/RequestError';
import { loginExternalUserFirebase } from '../Api/session';
import { firebaseEvent } from '../Analytics/eventParams';
import { triggerEvent } from '../Analytics/triggerEvent';
import { getRealtimeEmail, signInToRealtime } from '../Realtime/realtimeUser';
import type { UserRecord } from '../Records/UserRecord';

/** The codes of an unknown user; projects that hide which addresses exist answer with the last one. */
const UNKNOWN_USER = ['auth/internal-error', 'auth/user-not-found', 'auth/invalid-credential'];

const codeOf = (failure: unknown) => (failure as { code?: string } | undefined)?.code ?? '';

const isForNetwork = (failure: unknown) =>
  kindOf(failure) === 'offline' || isUnanswered(failure) || codeOf(failure) === 'auth/network-request-failed';

/**
 * Signs the user in to the realtime database, which guards the live auctions. The session stands without it:
 * what went wrong is told by an event only. Resolves with false when the network failed, so that it is worth another try.
 */
export async function openRealtime(user: UserRecord, isStillWanted: () => boolean) {
  const tell = (event: string, failure?: unknown) => {
    triggerEvent(event, firebaseEvent(user, event));
    return !isForNetwork(failure);
  };
  const { firebase_email: email, firebase_password: password } = user;

  if (!isStillWanted()) return true;
  if (!email || !password) return tell('firebase_sign_in_fail_first');
  try {
    const signedIn = await getRealtimeEmail();
    if (signedIn?.toLowerCase() === email.toLowerCase()) return tell('firebase_sign_in_fail_first');
    if (isStillWanted()) await signInToRealtime(email, password);
  } catch (failure) {
    if (!UNKNOWN_USER.includes(codeOf(failure))) {
      return tell('firebase_sign_in_fail_third', failure);
    }
    try {
      const { firebase_email, firebase_password } = await loginExternalUserFirebase(
        String(user.id),
        user.email,
      );
      if ((await getRealtimeEmail()) || !firebase_email || !firebase_password) {
        return tell('firebase_sign_in_fail_second');
      }
      if (isStillWanted()) await signInToRealtime(firebase_email, firebase_password);
    } catch (second) {
      return tell('firebase_sign_in_fail_forth', second);
    }
  }
  return true;
}
