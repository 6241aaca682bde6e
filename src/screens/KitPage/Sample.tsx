import type { ReactNode } from 'react';
import { HStack, Text, VStack } from '#/components/kit';

/** A row of variants under the name that tells them apart. */
export function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <VStack gap="$1">
      <Text size="xs" color="$grey500">
        {name}
      </Text>
      <HStack gap="$3" flexWrap="wrap" alignItems="center">
        {children}
      </HStack>
    </VStack>
  );
}
