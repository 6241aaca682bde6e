import { isUnanswered, kindOf } from '@sellvane/platform/requests/RequestError';
import { firebaseEvent } from '../Analytics/eventParams';
import { triggerEvent } from '../Analytics/triggerEvent';
import { loginExternalUserFirebase } from '../Api/session';
import { getRealtimeEmail, signInToRealtime } from '../Realtime/realtimeUser';
import type { SignInOutcome } from '../Realtime/signInOnDemand';
import type { UserRecord } from '../Records/UserRecord';

/** The codes of an unknown user; projects that hide which addresses exist answer with the last one. */
const UNKNOWN_USER = ['auth/internal-error', 'auth/user-not-found', 'auth/invalid-credential'];

const codeOf = (failure: unknown) => (failure as { code?: string } | undefined)?.code ?? '';

const isForNetwork = (failure: unknown) =>
  kindOf(failure) === 'offline' || isUnanswered(failure) || codeOf(failure) === 'auth/network-request-failed';

/**
 * Signs the user in to the realtime database, which guards the live auctions. The session stands without it:
 * what went wrong is told by an event only. `told` holds those of one sign-on, which may try for hours.
 */
export async function openRealtime(
  user: UserRecord,
  isStillWanted: () => boolean,
  told: Set<string>,
): Promise<SignInOutcome> {
  const tell = (event: string) => {
    if (!told.has(event)) triggerEvent(event, firebaseEvent(user, event));
    told.add(event);
  };
  const fail = (event: string, failure?: unknown) => {
    tell(event);
    return isForNetwork(failure) ? 'unreached' : 'refused';
  };
  const { firebase_email: email, firebase_password: password } = user;

  if (!isStillWanted()) return 'done';
  if (!email || !password) return fail('firebase_sign_in_fail_first');
  try {
    const signedIn = await getRealtimeEmail();
    if (signedIn?.toLowerCase() === email.toLowerCase()) {
      tell('firebase_sign_in_fail_first');
      return 'done';
    }
    if (isStillWanted()) await signInToRealtime(email, password);
  } catch (failure) {
    if (!UNKNOWN_USER.includes(codeOf(failure))) {
      return fail('firebase_sign_in_fail_third', failure);
    }
    try {
      const { firebase_email, firebase_password } = await loginExternalUserFirebase(
        String(user.id),
        user.email,
      );
      if ((await getRealtimeEmail()) || !firebase_email || !firebase_password) {
        return fail('firebase_sign_in_fail_second');
      }
      if (isStillWanted()) await signInToRealtime(firebase_email, firebase_password);
    } catch (second) {
      return fail('firebase_sign_in_fail_forth', second);
    }
  }
  return 'done';
}
