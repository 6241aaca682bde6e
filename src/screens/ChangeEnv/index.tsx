import { useState } from 'react';
import { ScrollView, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useRoutes } from '#/core/routes';
import { EnvLockForm } from './EnvLockForm';
import { SelectEnvironment } from './SelectEnvironment';

/** For developers and testers: points the app at a test copy of the marketplace. */
export function ChangeEnvScreen() {
  const { resetTo } = useRoutes();
  const [isLocked, setLocked] = useState(true);
  return (
    <Screen>
      <ScrollView>
        <VStack w="$full" maxWidth={560} alignSelf="center">
          {isLocked ? (
            <EnvLockForm onSuccess={() => setLocked(false)} />
          ) : (
            <SelectEnvironment onChangeSuccess={() => resetTo('OnboardingScreen', 'LoginScreen')} />
          )}
        </VStack>
      </ScrollView>
    </Screen>
  );
}
