import { CREATE_NEW_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { fetchNext } from '#/core/client';
import type { NewAccount } from './createAccountSchema';

export interface SignUpAnswer {
  /** Only a new account has one. */
  user?: object;
}

export const createNewAccountApi = async (account: Omit<NewAccount, 'confirmPassword'>) =>
  fetchNext<SignUpAnswer>(
    await getBaseUrl(CREATE_NEW_ACCOUNT),
    { method: 'POST', body: JSON.stringify(account) },
    { 'Content-Type': 'application/json', Accept: 'application/json' },
    false,
  );
