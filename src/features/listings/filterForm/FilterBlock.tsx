/*
 * Sets a heading above whatever filter controls it is given, with the same padding around both.
 */
import type { ReactNode } from 'react';
import { Heading, VStack } from '#/components/kit';

export function FilterBlock({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack px="$4" py="$3">
      <Heading fontSize={16} color="$grey1000">
        {title}
      </Heading>
      {children}
    </VStack>
  );
}
