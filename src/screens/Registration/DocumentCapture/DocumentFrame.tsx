import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VStack } from '#/components/kit';
import { useWindowSizes } from '#/core/windowSize';

/** The dashed area that holds the document, or the place where it will be. */
export function DocumentFrame({ children }: { children: ReactNode }) {
  const { height } = useWindowSizes();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <VStack
      h={0.6 * (height - top - bottom)}
      gap="$4"
      alignItems="center"
      justifyContent="center"
      bg="$blue50"
      borderWidth="$1"
      borderStyle="dashed"
      borderColor="$blue500"
      borderRadius="$lg"
    >
      {children}
    </VStack>
  );
}
