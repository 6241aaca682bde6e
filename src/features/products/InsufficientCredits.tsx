import { Icon } from '#/components/Icon';
import { HStack, Text, VStack } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';

export function InsufficientCredits() {
  const formatMessage = useFormatMessage();
  return (
    <HStack role="alert" space="sm" p="$3" borderRadius="$md" bg="$orange100">
      <Icon name="error" size="md" color="$orange600" />
      <VStack flex={1}>
        <Text fontFamily="$heading" variant="paragraph" color="$grey1000">
          {`${formatMessage('insufficent_credits')}!`}
        </Text>
        <Text fontSize={13} lineHeight={20} color="$grey800">
          {formatMessage('ops_insufficient_credits')}
        </Text>
      </VStack>
    </HStack>
  );
}
