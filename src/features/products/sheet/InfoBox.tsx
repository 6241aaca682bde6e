import type { ReactNode } from 'react';
import { HStack, Text, VStack } from '#/components/kit';

interface InfoBoxProps {
  testID?: string;
  icon?: ReactNode;
  heading: string;
  /** Stands at the end of the heading's row. */
  children: ReactNode;
  explanation?: string;
}

export function InfoBox({ testID, icon, heading, children, explanation }: InfoBoxProps) {
  return (
    <VStack testID={testID} gap="$1" p="$3" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
      <HStack alignItems="center" gap="$2" minH="$6">
        {icon}
        <Text flex={1} fontFamily="$heading" color="$grey1000">
          {heading}
        </Text>
        {children}
      </HStack>
      {explanation ? (
        <Text variant="note" color="$grey600">
          {explanation}
        </Text>
      ) : null}
    </VStack>
  );
}
