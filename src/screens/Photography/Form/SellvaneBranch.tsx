import { Box, Text } from '#/components/kit';
import { currentLanguage } from '#/core/texts';
import type { Place } from '#/features/photography/photographyApi';

export function SellvaneBranch({ branch }: { branch: Place | undefined }) {
  return (
    <Box
      testID="spin-photography-branch"
      minH="$12"
      p="$3"
      justifyContent="center"
      borderRadius="$sm"
      bg="$grey50"
    >
      <Text color="$grey1000">{branch ? placeName(branch) : ''}</Text>
    </Box>
  );
}

export const placeName = (place: Place) => place[`name_${currentLanguage}`] || place.name_en;
