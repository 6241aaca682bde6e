import { useEffect } from 'react';
import { Screen } from '#/components/Screen';
import { EVENTS, trackEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { CreateAccountForm } from './CreateAccountForm';

export function CreateAccountScreen() {
  useEffect(() => {
    trackEvent(EVENTS.EVENT_NAME_SIGNUP, ExceptionContexts.EVENT_NAME_SIGNUP_ERROR, {
      pagetype: EVENTS.PAGE_TYPE_SIGNUP_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_SIGNUP,
    });
  }, []);

  return (
    <Screen pb="$0">
      <CreateAccountForm />
    </Screen>
  );
}
