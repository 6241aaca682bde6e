import { EVENTS, useAnalytics } from '#/core/analytics';
import { isFailedAnswer } from '#/core/client';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { useBottomToast } from '#/core/state/useBottomToast';
import { useFormatMessage } from '#/core/texts';
import type { NewAccount } from './createAccountSchema';
import { signUpRefusal } from './signUpRefusal';
import { useCreateNewAccountMutation } from './useCreateNewAccountMutation';

/** Opens an account and goes on to its e-mail's verification, or says why not. */
export function useSignUp() {
  const formatMessage = useFormatMessage();
  const showToast = useBottomToast();
  const { resetTo } = useRoutes();
  const { sendTrackEvent } = useAnalytics();
  const [createNewAccount, { isLoading }] = useCreateNewAccountMutation();

  const signUp = async ({ first_name, email, password }: NewAccount) => {
    try {
      const answer = await createNewAccount({ first_name, email: email.trim(), password });
      if (isFailedAnswer(answer) || !answer.user) {
        const { title, message } = signUpRefusal(answer, formatMessage);
        showToast('warning', message, title);
        return;
      }
    } catch {
      showToast('error', formatMessage('generic_error'), formatMessage('error'));
      return;
    }
    sendTrackEvent(EVENTS.EVENT_NAME_ADD_SIGNUP_DETAILS, {
      pagetype: EVENTS.PAGE_TYPE_SIGNUP_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_SIGNUP,
    }).catch((error: unknown) =>
      exceptionHandler(ExceptionContexts.EVENT_NAME_ADD_SIGNUP_DETAILS_ERROR, error),
    );
    resetTo('OnboardingScreen', 'VerifyEmailScreen');
  };

  return { signUp, isLoading };
}
