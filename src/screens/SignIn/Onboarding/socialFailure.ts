import { RESPONSES } from '#/core/client';
import type { TextKey } from '#/core/texts';

/** All that a failure says: errors keep their message out of their JSON, answers of the back end are nothing but JSON. */
const wordsOf = (failure: unknown) => `${Object(failure).message} ${JSON.stringify(failure)}`;

export function isCancellation(failure: unknown) {
  const words = wordsOf(failure);
  return [RESPONSES.USER_CANCELLED_MESSAGE, RESPONSES.SIGN_IN_ACTION_CANCELLED].some(text =>
    words.includes(text),
  );
}

export const socialFailureText = (failure: unknown): TextKey =>
  wordsOf(failure).includes('User not found')
    ? 'login_screen.deleted_account_user.description'
    : 'generic_error';
