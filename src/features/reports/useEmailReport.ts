import { kindOf } from '@sellvane/platform/requests/RequestError';
import { useEffect, useState } from 'react';
import { getUserDetails } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useApiMutation } from '#/core/requests';
import type { TextKey } from '#/core/texts';
import { isValidEmail } from '#/core/utilities';

/** The state of the form that has a report sent. It starts with the user's own address. */
export function useEmailReport(send: (email: string) => Promise<void>) {
  const [email, setEmail] = useState('');
  const [error, setError] = useState<TextKey>();
  const [isDone, setDone] = useState(false);

  useEffect(() => {
    getUserDetails()
      .then(claims => setEmail(claims?.user_data?.email ?? ''))
      .catch(reportAs(ExceptionContexts.SET_DEALER_EMAIL_EXCEPTION));
  }, []);

  const [request, { isLoading }] = useApiMutation(send, {
    onSuccess: () => setDone(true),
    // Nothing is lost by a second report: the form stays after every failure, ready to send it.
    onRefused: () => setError('generic_error'),
    onUnanswered: failure => setError(kindOf(failure) === 'cut' ? 'offline_message' : 'no_answer'),
  });

  const submit = (typed: string) => {
    const address = typed.trim();
    const mistake = address ? (isValidEmail(address) ? undefined : 'email_must_be_valid') : 'required';
    setError(mistake);
    if (!mistake) void request(address);
  };

  return { email, setEmail, error, isLoading, isDone, submit };
}
