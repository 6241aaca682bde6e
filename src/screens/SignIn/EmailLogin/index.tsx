/*
 * Shows the login form inside a screen without bottom padding.
 */
import { Screen } from '#/components/Screen';
import { LoginForm } from './LoginForm';

export function EmailLoginScreen() {
  return (
    <Screen pb="$0">
      <LoginForm />
    </Screen>
  );
}
