import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { getUserDetails, removeDealerInfo } from '#/core/client';
import { queryClient } from '#/core/queryClient';
import { type ExceptionContext, ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { clearAll as clearCookies } from '#/core/services/cookies';
import { isSignedIn, signOut } from '#/core/services/googleSignIn';
import { deregisterUserToMoEngage } from '#/core/services/push';
import type { AppDispatch } from '#/core/state/hooks';
import { loggedOut } from '#/core/state/session';
import {
  clearBoostPopupAccepted,
  clearListingVisibilityTourShown,
  removeAccountSelectionId,
  removePushNotificationPayload,
  removeTokens,
} from '#/core/storage';

/** An outside SDK that never answers must not keep the dealer signed in. */
const STEP_LIMIT = 5_000;

interface Logout {
  dispatch: AppDispatch;
  leaveAuctions: () => Promise<void>;
  /** Runs just before the app shows the guest screens. */
  before?: () => void;
  after?: () => void;
}

let cleanUp: Promise<unknown> | undefined;
let serverLogout: Promise<unknown> | undefined;

/** Ends the session on the server, on the device and in the app's state. A step that fails is reported and stops no other. */
export async function endSession({ dispatch, leaveAuctions, before, after }: Logout) {
  // Several failed requests may each ask for a logout: one clean-up serves them all.
  cleanUp ??= forgetSession(leaveAuctions).finally(() => (cleanUp = undefined));
  await cleanUp;

  const { LOGOUT_FUNCTION_EXCEPTION, GOOGLE_SIGNOUT_EXCEPTION } = ExceptionContexts;
  await attempt(LOGOUT_FUNCTION_EXCEPTION, () => void before?.());
  await attempt(LOGOUT_FUNCTION_EXCEPTION, () => dispatch(loggedOut()));
  void attempt(GOOGLE_SIGNOUT_EXCEPTION, async () => {
    if (await isSignedIn()) await signOut();
  });
  if (!after) return;
  // What follows may be a restart, which would take the request along.
  await attempt(ExceptionContexts.REMOVE_DEALERINFO_EXCEPTION, () => serverLogout);
  await attempt(LOGOUT_FUNCTION_EXCEPTION, after);
}

/** Leaves nothing of the user behind, neither on the server nor on the device. What the app shows stays. */
export async function forgetSession(leaveAuctions: () => Promise<void>) {
  queryClient.clear();
  // It takes the tokens along before they are deleted. The guest screens do not wait for its answer.
  serverLogout = removeDealerInfo().catch(reportAs(ExceptionContexts.REMOVE_DEALERINFO_EXCEPTION));
  const userId = (await getUserDetails())?.user_data?.user_id;

  const steps = [
    leaveAuctions,
    // The account that this user chose last.
    () => userId && removeAccountSelectionId(`${userId}`),
    clearCookies,
    removeTokens,
    clearBoostPopupAccepted,
    clearListingVisibilityTourShown,
    deregisterUserToMoEngage,
    // A tap that nobody has acted on would lead the next user to this one's screen.
    removePushNotificationPayload,
  ];
  await Promise.all(steps.map(step => attempt(ExceptionContexts.PROMISE_ALL_LOGOUT_EXCEPTION, step)));
}

async function attempt(context: ExceptionContext, step: () => unknown) {
  try {
    await withTimeLimit((async () => step())(), STEP_LIMIT, () => new Error('No end in time'));
  } catch (error) {
    exceptionHandler(context, error);
  }
}
