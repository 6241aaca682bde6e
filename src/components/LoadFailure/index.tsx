import { Center, Text, VStack, type VStackProps } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useFormatMessage } from '#/core/texts';

interface LoadFailureProps extends VStackProps {
  onRetry: () => void;
}

/** In place of content that could not be loaded. */
export function LoadFailure({ onRetry, ...column }: LoadFailureProps) {
  const formatMessage = useFormatMessage();
  return (
    <VStack alignItems="center" py="$2" {...column}>
      <Text color="$grey800">{formatMessage('oops')}</Text>
      <PressableWithEffect testID="load-again-btn" borderRadius="$sm" onPress={onRetry}>
        <Center px="$3" h="$11">
          <Text fontFamily="$heading" color="$blue600">
            {formatMessage('try_again')}
          </Text>
        </Center>
      </PressableWithEffect>
    </VStack>
  );
}
