import { useBlockLeaving } from '@sellvane/platform/navigation/useBlockLeaving';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { useRef } from 'react';
import { EVENTS, trackEvent } from '#/core/analytics';
import { createNewAccountApi } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import type { NewAccount } from './createAccountSchema';

/** Opens an account and goes on to its e-mail's verification, or says why not. */
export function useSignUp() {
  const showToast = useShowToast();
  const { resetTo } = useRoutes();
  /** The tries whose answers got lost. If one of them went through, the next finds the address taken. */
  const unanswered = useRef<NewUser[]>([]);

  const goOn = () => {
    trackEvent('EVENT_NAME_ADD_SIGNUP_DETAILS', {
      pagetype: EVENTS.PAGE_TYPE_SIGNUP_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_SIGNUP,
    });
    resetTo('OnboardingScreen', 'VerifyEmailScreen');
  };
  const [createNewAccount, { isLoading }] = useCreateNewAccountMutation({
    onSuccess: goOn,
    onRefused: ({ body }, { email, password }) => {
      const earlier = unanswered.current.filter(account => account.email === email);
      if (!earlier.length || isBlocked(body)) return showToast('warning', signUpRefusal(body), 'bottom');
      if (earlier.some(account => account.password !== password))
        showToast('warning', 'earlier_password_holds');
      goOn();
    },
    onFailure: (failure, account) => {
      if (isUnanswered(failure)) unanswered.current.push(account);
    },
  });

  useBlockLeaving(isLoading);

  const signUp = ({ first_name, email, password }: NewAccount) =>
    createNewAccount({ first_name, email: email.trim(), password });

  return { signUp, isLoading };
}

export type NewUser = Omit<NewAccount, 'confirmPassword'>;

export const useCreateNewAccountMutation = (options: MutationOptions<unknown, NewUser>) =>
  useApiMutation(createNewAccountApi, options);

const isBlocked = (answer: unknown) => Boolean(JSON.stringify(answer)?.includes('Blocked email provider.'));

/** Why the back end opened no account. Whatever it does not explain is an address that already has one. */
export function signUpRefusal(answer: unknown) {
  const title = translate('error');
  if (isBlocked(answer)) {
    return { title, message: translate('create_account_screen.email_field.error_valid') };
  }
  const { message } = Object(answer) as { message?: { email?: unknown } | null };
  const [said] = Array.isArray(message?.email) ? (message.email as unknown[]) : [];
  if (said) return { title, message: String(said) };
  return {
    title: translate('create_account_screen.account_exist.title'),
    message: translate('create_account_screen.account_exist.description'),
  };
}
