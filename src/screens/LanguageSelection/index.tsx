import { useSetAuctionLanguage } from 'auction-app-module';
import { LogoIcon } from '#/components/icons/LogoIcon';
import { Button, ButtonText, Heading, Text, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { Language, useFormatMessage, useLanguage, type LanguageCode } from '#/core/texts';

/** Shown once, before anything else. Its own lines are English: no language is known yet. */
export function LanguageSelectionScreen() {
  const formatMessage = useFormatMessage();
  const { changeLang } = useLanguage();
  const setAuctionLanguage = useSetAuctionLanguage();

  const choose = (language: LanguageCode) => {
    setAuctionLanguage(language);
    changeLang(language).catch(
      reportAs(
        language === Language.AR
          ? ExceptionContexts.CHANGE_LANGUAGE_AR
          : ExceptionContexts.CHANGE_LANGUAGE_EN,
      ),
    );
  };

  return (
    <Screen safeArea bg="$white" px="$4" pb="$8">
      <VStack flex={1} justifyContent="space-between">
        <VStack flex={1} alignItems="center" justifyContent="center" space="md">
          <LogoIcon />
          <Text fontSize={14} color="$grey600" fontFamily="$body">
            For Car Dealers in the UAE.
          </Text>
        </VStack>
        <VStack space="lg" w="$full" maxWidth={440} alignSelf="center">
          <Heading fontSize={20} textAlign="center">
            Select Language
          </Heading>
          <Button size="xl" testID="lang-selection-ar" onPress={() => choose(Language.AR)}>
            <ButtonText fontFamily="$heading" fontSize={16}>
              {formatMessage('arabic')}
            </ButtonText>
          </Button>
          <Button size="xl" variant="outline" testID="lang-selection-en" onPress={() => choose(Language.EN)}>
            <ButtonText fontFamily="$heading" fontSize={16}>
              {formatMessage('english')}
            </ButtonText>
          </Button>
        </VStack>
      </VStack>
    </Screen>
  );
}
