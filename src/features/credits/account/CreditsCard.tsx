import type { ReactNode } from 'react';
import { Text, VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { SectionTitle } from '#/components/SectionTitle';
import type { TextKey } from '#/core/texts';

interface CreditsCardProps {
  heading: TextKey;
  renewal: { title: string; desc: string };
  children: ReactNode;
}

/** What the cards of both kinds of package have in common. */
export function CreditsCard({ heading, renewal, children }: CreditsCardProps) {
  return (
    <Section testID="account-info-credits" shadow="1">
      <VStack testID="account-info-box-container" gap="$3">
        <VStack>
          <SectionTitle text={heading} />
          <Text color="$grey500" textAlign="left">{`${renewal.title} ${renewal.desc}`}</Text>
        </VStack>
        {children}
      </VStack>
    </Section>
  );
}
