import type { ReactNode } from 'react';
import { Text, VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';

interface SetupStepsProps {
  title: string;
  description: string;
  /** A `DocumentType` for each step. */
  children: ReactNode;
}

/** What an applicant still has to do. */
export function SetupSteps({ title, description, children }: SetupStepsProps) {
  return (
    <VStack gap="$4" mb="$4">
      <PageTitle>{title}</PageTitle>
      <Text color="$grey600" textAlign="left">
        {description}
      </Text>
      <VStack gap="$6" p="$4" borderRadius="$lg" bg="$trueGray100">
        {children}
      </VStack>
    </VStack>
  );
}
