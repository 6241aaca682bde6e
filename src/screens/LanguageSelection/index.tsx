import { LogoIcon } from '#/components/icons/LogoIcon';
import { Button, ButtonText, Heading, Text, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { Language, type LanguageCode } from '#/core/texts';
import { LanguageName, useSwitchLanguage } from '#/features/language';

/** Shown once, before anything else. Its own lines are English: no language is known yet. */
export function LanguageSelectionScreen() {
  const switchLanguage = useSwitchLanguage();

  const choose = (language: LanguageCode) => {
    switchLanguage(language, true).catch(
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
        <VStack flex={1} alignItems="center" justifyContent="center" gap="$3">
          <LogoIcon />
          <Text color="$grey600" fontFamily="$body">
            For Car Dealers in the UAE.
          </Text>
        </VStack>
        <VStack gap="$4" w="$full" maxWidth={440} alignSelf="center">
          <Heading textAlign="center">Select Language</Heading>
          <Button size="xl" testID="lang-selection-ar" onPress={() => choose(Language.AR)}>
            <ButtonText fontFamily="$heading" variant="large">
              <LanguageName code={Language.AR} fontSize={16} />
            </ButtonText>
          </Button>
          <Button size="xl" variant="outline" testID="lang-selection-en" onPress={() => choose(Language.EN)}>
            <ButtonText fontFamily="$heading" variant="large">
              <LanguageName code={Language.EN} fontSize={16} />
            </ButtonText>
          </Button>
        </VStack>
      </VStack>
    </Screen>
  );
}
