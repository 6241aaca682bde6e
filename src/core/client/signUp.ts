import { CREATE_NEW_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { answerWith } from './answers';
import { fetchNext } from './fetchNext';

/** Opens an account. It is the one call that sends a record without a session. */
export async function createNewAccountApi(account: { first_name: string; email: string; password: string }) {
  const answer = await fetchNext<{ user: object }>(
    getBaseUrl(CREATE_NEW_ACCOUNT),
    { method: 'POST', body: JSON.stringify(account) },
    { 'Content-Type': 'application/json', Accept: 'application/json' },
    false,
  );
  return answerWith(answer, 'user');
}
