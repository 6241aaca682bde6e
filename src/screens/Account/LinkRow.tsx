import type { ReactNode } from 'react';
import { VStack } from '#/components/kit';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { ForwardArrow } from './Page';

/** Some lines of text that lead somewhere, from edge to edge of their section. */
export function LinkRow({ children, ...row }: PressableWithEffectProps & { children: ReactNode }) {
  return (
    <PressableWithEffect
      flexDirection="row"
      alignItems="center"
      gap="$3"
      p="$4"
      $md-borderRadius="$md"
      {...row}
    >
      <VStack flex={1}>{children}</VStack>
      <ForwardArrow />
    </PressableWithEffect>
  );
}
