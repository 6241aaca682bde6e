import { DELETE_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { fetchNext, isFailedAnswer, RefusedError } from '#/core/client';

interface DeletionAnswer {
  success?: boolean;
  errors?: unknown;
  unexpectedError?: unknown;
}

/** Deletes the user's account. A refusal may come with a good status: whatever speaks of a failure is one. */
export async function deleteAccountApi() {
  const answer = await fetchNext<DeletionAnswer>(await getBaseUrl(DELETE_ACCOUNT));
  if (isFailedAnswer(answer) || answer.success === false || answer.errors || answer.unexpectedError) {
    throw new RefusedError(answer);
  }
  return answer;
}
