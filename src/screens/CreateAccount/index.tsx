import { useEffect } from 'react';
import { Screen } from '#/components/Screen';
import { EVENTS, useAnalytics } from '#/core/analytics';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { CreateAccountForm } from './CreateAccountForm';

export function CreateAccountScreen() {
  const { sendTrackEvent } = useAnalytics();

  useEffect(() => {
    sendTrackEvent(EVENTS.EVENT_NAME_SIGNUP, {
      pagetype: EVENTS.PAGE_TYPE_SIGNUP_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_SIGNUP,
    }).catch((error: unknown) => exceptionHandler(ExceptionContexts.EVENT_NAME_SIGNUP_ERROR, error));
  }, [sendTrackEvent]);

  return (
    <Screen>
      <CreateAccountForm />
    </Screen>
  );
}
