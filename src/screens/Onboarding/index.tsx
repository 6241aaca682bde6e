import { Button, ButtonText, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useRoutes } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';

export function OnboardingScreen() {
  const formatMessage = useFormatMessage();
  const routes = useRoutes();
  return (
    <Screen safeArea bg="$white" px="$4" pb="$8">
      <VStack flex={1} justifyContent="flex-end">
        <Button testID="onboarding-login-btn" onPress={() => routes.open('LoginScreen')}>
          <ButtonText>{formatMessage('login')}</ButtonText>
        </Button>
      </VStack>
    </Screen>
  );
}
