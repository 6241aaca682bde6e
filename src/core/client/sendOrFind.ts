import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { sendOrFind as sendOrFindInAnySession } from '@sellvane/platform/requests/sendOrFind';
import { sessionMark } from '#/core/storage';

/** The platform's `sendOrFind`, for one session: whoever signs in meanwhile hears nothing of the change. */
export const sendOrFind: typeof sendOrFindInAnySession = (make, find) =>
  unlessLate(() => sendOrFindInAnySession(make, find), sessionMark);
