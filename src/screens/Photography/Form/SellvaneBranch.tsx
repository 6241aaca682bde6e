import { Box, Text } from '#/components/kit';
import { useCurrentLanguage, type LanguageCode } from '#/core/texts';
import type { Place } from '#/features/photography/photographyApi';

export function SellvaneBranch({ branch }: { branch: Place | undefined }) {
  const language = useCurrentLanguage();
  return (
    <Box
      testID="spin-photography-branch"
      minH="$12"
      p="$3"
      justifyContent="center"
      borderRadius="$sm"
      bg="$grey50"
    >
      <Text color="$grey1000">{branch ? placeName(branch, language) : ''}</Text>
    </Box>
  );
}

export const placeName = (place: Place, language: LanguageCode) => place[`name_${language}`] || place.name_en;
