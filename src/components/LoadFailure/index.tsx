import { useLoadAgain } from '@sellvane/platform/requests/failedLoads';
import { Center, Text, VStack, type VStackProps } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useCloseToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';

interface LoadFailureProps extends VStackProps {
  /** For what is not loaded by `useApiQuery` or a paged list: those are asked for again anyway. */
  onRetry?: () => void;
}

/** In place of content that could not be loaded. Its button asks again for everything that the screen misses. */
export function LoadFailure({ onRetry, ...column }: LoadFailureProps) {
  const loadAgain = useLoadAgain();
  const closeToast = useCloseToast();
  const tryAgain = () => {
    closeToast();
    onRetry?.();
    loadAgain();
  };
  return (
    <VStack alignItems="center" py="$2" {...column}>
      <Text color="$grey800">{translate('oops')}</Text>
      <PressableWithEffect testID="load-again-btn" borderRadius="$sm" onPress={tryAgain}>
        <Center px="$3" minH="$11">
          <Text fontFamily="$heading" color="$blue600">
            {translate('try_again')}
          </Text>
        </Center>
      </PressableWithEffect>
    </VStack>
  );
}
