import { Box, VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { useIsLargeLayout } from '#/core/windowSize';
import { useIsOnePackageUser } from '#/features/session';
import { LearnMoreAboutCredits } from './LearnMoreAboutCredits';
import { SectionTitle } from '#/components/SectionTitle';

export function OnePackageHelpCenter() {
  const isLarge = useIsLargeLayout();
  if (!useIsOnePackageUser()) return null;
  return (
    <Section testID="help-center-one-package" shadow="1" pb={isLarge ? '$4' : '$2'}>
      <VStack testID="help-center-one-package-container" gap={isLarge ? '$3' : '$0'}>
        <SectionTitle text="help_center" />
        <Box flexDirection={isLarge ? 'row' : 'column'}>
          <LearnMoreAboutCredits />
        </Box>
      </VStack>
    </Section>
  );
}
