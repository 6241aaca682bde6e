/*
 * Sets the login form inside the app's common screen frame.
 */
import { Screen } from '#/components/Screen';
import { LoginForm } from './LoginForm';

export function EmailLoginScreen() {
  return (
    <Screen>
      <LoginForm />
    </Screen>
  );
}
