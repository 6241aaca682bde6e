/*
 * Shows a message with a retry link under it. The loading itself stays with the caller: a press
 * only calls `onRetry`, and this view remains until the caller draws something else.
 */
import { Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useFormatMessage } from '#/core/texts';

/** In place of a widget's content that could not be loaded. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <VStack alignItems="center" py="$2" space="xs">
      <Text color="$grey800">{formatMessage('oops')}</Text>
      <PressableWithEffect px="$3" py="$2" borderRadius="$sm" onPress={onRetry}>
        <Text fontFamily="$heading" color="$blue600">
          {formatMessage('try_again')}
        </Text>
      </PressableWithEffect>
    </VStack>
  );
}
