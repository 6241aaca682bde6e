/*
 * Shows a help section to one-package users and nothing to others. Its single entry reports a
 * press and then opens the page about the credit currency. The layout changes only spacing and
 * direction, so further entries would stand side by side on a large layout and below each other on
 * a small one.
 */
import { LearnMoreCreditsIcon } from '#/components/icons/LearnMoreCreditsIcon';
import { Box, VStack } from '#/components/kit';
import { PageEntry } from '#/components/PageEntry';
import { Section } from '#/components/Section';
import { SectionTitle } from '#/components/SectionTitle';
import { trackAccountEvent } from '#/core/analytics';
import { useIsLargeLayout } from '#/core/windowSize';
import { useIsOnePackageUser } from '#/features/session';
import { useOpenCreditsPage } from '../useOpenCreditsPage';

export function OnePackageHelpCenter() {
  const isLarge = useIsLargeLayout();
  // The layout hook has to stay above this return, so that both hooks run on each render.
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

/**
 * Private to this module, though a component exported elsewhere in the folder has the same name.
 * This one reports the event by its plain name and passes no error context.
 */
function LearnMoreAboutCredits() {
  const openPage = useOpenCreditsPage();
  const open = () => {
    trackAccountEvent('LEARN_MORE_CREDITS_CURRENCY');
    openPage('LearnMoreCreditsCurrency');
  };
  return (
    <PageEntry
      testID="take-a-tour-nav"
      title="learn_more_credit_currency"
      picture={<LearnMoreCreditsIcon />}
      button={{ text: 'learn_more' }}
      onPress={open}
    />
  );
}
