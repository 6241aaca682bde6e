import { CREATE_NEW_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { answerWith, fetchNext } from '#/core/client';
import type { NewAccount } from './createAccountSchema';

export type NewUser = Omit<NewAccount, 'confirmPassword'>;

export async function createNewAccountApi(account: NewUser) {
  const answer = await fetchNext<{ user: object }>(
    await getBaseUrl(CREATE_NEW_ACCOUNT),
    { method: 'POST', body: JSON.stringify(account) },
    { 'Content-Type': 'application/json', Accept: 'application/json' },
    false,
  );
  return answerWith(answer, 'user');
}
