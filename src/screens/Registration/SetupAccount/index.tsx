import { Screen } from '#/components/Screen';
import { SetupAccountForm } from './SetupAccountForm';

export function SetupAccountScreen() {
  return (
    <Screen pb="$0">
      <SetupAccountForm />
    </Screen>
  );
}
