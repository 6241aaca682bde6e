import { Screen } from '#/components/Screen';
import { SetupAccountForm } from './SetupAccountForm';

export function SetupAccountScreen() {
  return (
    <Screen>
      <SetupAccountForm />
    </Screen>
  );
}
