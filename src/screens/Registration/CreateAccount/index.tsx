import { useEffect } from 'react';
import { Screen } from '#/components/Screen';
import { EVENTS, trackEvent } from '#/core/analytics';
import { CreateAccountForm } from './CreateAccountForm';

export function CreateAccountScreen() {
  useEffect(() => {
    trackEvent('EVENT_NAME_SIGNUP', {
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
