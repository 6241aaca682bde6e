/*
 * Draws a clock beside one text: the expires_on words, a space, then desc. PeriodLine hands in
 * desc already formatted by dateLongFormat, and inOnePiece is applied to that part alone.
 */
import { inOnePiece } from '@sellvane/platform/mirror/inOnePiece';
import { Icon, MaterialCommunityIcons } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';

export function ExpiresDesc({ desc }: { desc: string }) {
  const formatMessage = useFormatMessage();
  return (
    <HStack alignItems="center" space="xs">
      <Icon as={MaterialCommunityIcons} name="clock" color="$grey800" />
      <Text testID="product-expires-on-text" flex={1} lineHeight={21} color="$grey800">
        {`${formatMessage('expires_on')} ${inOnePiece(desc)}`}
      </Text>
    </HStack>
  );
}
