import { restartApp } from '@sellvane/platform/mirror';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, ButtonText, Heading, Image, ScrollView, Text, VStack } from '#/components/kit';
import { trackEvent } from '#/core/analytics';
import { IMAGES } from '#/core/images';
import { useLogout } from '#/core/session';
import { useCloseToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { useIsLowWindow } from '#/core/windowSize';

interface Props {
  /** Without it, the app starts anew. */
  onTryAgain?: () => void;
}

/** The error screen: fills the place of what failed and offers another try and a logout. */
export function ErrorContent({ onTryAgain = restartApp }: Props) {
  const logout = useLogout();
  const closeToast = useCloseToast();
  const isLow = useIsLowWindow();
  const columnWidth = isLow ? '50%' : '$full';

  const tryAgain = () => {
    closeToast();
    onTryAgain();
  };

  const sendLogoutEvent = () => trackEvent('EVENT_NAME_LOG_OUT');

  return (
    // It grows into its place, but in a dialog it is only as high as its content.
    <ScrollView bg="$white" contentContainerStyle={{ flexGrow: 1 }}>
      <SafeAreaView
        style={{
          flexGrow: 1,
          flexDirection: isLow ? 'row' : 'column',
          // Below the search of a list there may be room for the buttons alone.
          alignItems: isLow ? 'flex-start' : 'center',
        }}
      >
        <VStack flexGrow={1} w={columnWidth} py="$4" alignItems="center" justifyContent="center">
          <Image source={IMAGES.ERROR_BROKEN} alt="Error Image" w={180} h={180} contentFit="contain" />
          <Heading fontSize={24} fontFamily="$heading" textAlign="center" maxWidth="70%">
            {translate('oops')}
          </Heading>
          <Text variant="large" textAlign="center" maxWidth="70%" mt="$2">
            {translate('crash_message')}
          </Text>
        </VStack>
        <VStack w={columnWidth} maxWidth={480} px="$5" pt={isLow ? '$4' : '$0'} pb="$4" gap="$3">
          <Button w="$full" onPress={tryAgain} testID="error-try-again-btn">
            <ButtonText>{translate('try_again')}</ButtonText>
          </Button>
          <Button
            w="$full"
            variant="outline"
            onPress={() => logout(sendLogoutEvent, restartApp)}
            testID="error-logout-btn"
          >
            <ButtonText>{translate('logout')}</ButtonText>
          </Button>
        </VStack>
      </SafeAreaView>
    </ScrollView>
  );
}
