import { useEffect, useState } from 'react';
import { images } from '#/components/images';
import { Button, ButtonText, Heading, Image, ScrollView, Text, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { type EventName, trackEvent } from '#/core/analytics';
import { getMinSupportedVersionHard } from '#/core/remoteConfig';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { translate } from '#/core/texts';
import { installedVersion, shouldForceUpdate } from '#/features/appUpdate/versions';
import { openInStore } from './openInStore';

interface Props {
  onSkipPress: (beforeSkip: () => void) => void;
}

const send = (event: EventName) => trackEvent(event, {}, ExceptionContexts.EVENT_FORCE_UPDATE_SCREEN_ERROR);

/** Takes the place of the whole app while its version is too old. */
export function AppUpdate({ onSkipPress }: Props) {
  const [isForced] = useState(() => shouldForceUpdate(installedVersion, getMinSupportedVersionHard()));

  useEffect(() => {
    send(isForced ? 'EVENT_FORCE_UPDATE_SCREEN_HARD' : 'EVENT_FORCE_UPDATE_SCREEN_SOFT');
  }, [isForced]);

  const onUpdatePress = () => {
    send('EVENT_FORCE_UPDATE_BTN');
    openInStore().catch(reportAs(ExceptionContexts.OPEN_IN_STORE_EXCEPTION));
  };

  const handleSkipEvent = () => send('EVENT_FORCE_UPDATE_SKIP');

  return (
    <Screen safeArea bg="$white" p="$0">
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Image
          source={images.app_update.force_update_banner}
          alt="App update banner"
          w="$full"
          h={200}
          contentFit="cover"
        />
        <VStack flexGrow={1} alignItems="center" justifyContent="center" px="$6" py="$4" gap="$3">
          <Heading textAlign="center">{translate('app_update.title')}</Heading>
          <Text textAlign="center">{translate('app_update.desc')}</Text>
          <VStack w="$full" gap="$2" mt="$4">
            <Button onPress={onUpdatePress} testID="update-btn">
              <ButtonText>{translate('app_update.update')}</ButtonText>
            </Button>
            {isForced ? null : (
              <Button variant="link" onPress={() => onSkipPress(handleSkipEvent)} testID="skip-btn">
                <ButtonText>{translate('app_update.skip')}</ButtonText>
              </Button>
            )}
          </VStack>
        </VStack>
      </ScrollView>
    </Screen>
  );
}
