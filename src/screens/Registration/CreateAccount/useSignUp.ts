import { useBlockLeaving } from '@sellvane/platform/navigation/useBlockLeaving';
import { EVENTS, trackEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { useFormatMessage } from '#/core/texts';
import type { NewAccount } from './createAccountSchema';
import { signUpRefusal } from './signUpRefusal';
import { useCreateNewAccountMutation } from './useCreateNewAccountMutation';

/** Opens an account and goes on to its e-mail's verification, or says why not. */
export function useSignUp() {
  const formatMessage = useFormatMessage();
  const showToast = useShowToast();
  const { resetTo } = useRoutes();
  const [createNewAccount, { isLoading }] = useCreateNewAccountMutation({
    onSuccess: () => {
      trackEvent(
        EVENTS.EVENT_NAME_ADD_SIGNUP_DETAILS,
        ExceptionContexts.EVENT_NAME_ADD_SIGNUP_DETAILS_ERROR,
        {
          pagetype: EVENTS.PAGE_TYPE_SIGNUP_PAGE,
          pagegroup: EVENTS.PAGE_GROUP_SIGNUP,
        },
      );
      resetTo('OnboardingScreen', 'VerifyEmailScreen');
    },
    onRefused: ({ body }) => showToast('warning', signUpRefusal(body, formatMessage), 'bottom'),
  });

  useBlockLeaving(isLoading);

  const signUp = ({ first_name, email, password }: NewAccount) =>
    createNewAccount({ first_name, email: email.trim(), password });

  return { signUp, isLoading };
}
