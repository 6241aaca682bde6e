import { isWeb } from '@sellvane/platform/device';
import { Box } from '#/components/kit';
import { Section } from '#/components/Section';
import { SectionTitle } from '#/components/SectionTitle';
import { useIsLargeLayout } from '#/core/windowSize';
import { useIsAutoAgent } from '#/features/session';
import { EmirateSelector } from './EmirateSelector';
import { LanguageSwitcher } from './LanguageSwitcher';
import { NotificationPreferenceOptions } from './NotificationPreferenceOptions';

export function Preferences() {
  const isLarge = useIsLargeLayout();
  const isAutoAgent = useIsAutoAgent();
  return (
    <Section
      testID="account-info-preferences"
      shadow="1"
      minHeight={isLarge ? 141 : undefined}
      gap={isLarge ? '$3' : '$0'}
      pb={isLarge ? '$4' : '$2'}
    >
      <SectionTitle text="preferences" />
      <Box flexDirection={isLarge ? 'row' : 'column'} gap={isLarge ? '$4' : '$0'}>
        <LanguageSwitcher />
        <EmirateSelector />
        {isAutoAgent && !isWeb ? <NotificationPreferenceOptions /> : null}
      </Box>
    </Section>
  );
}
