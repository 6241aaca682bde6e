import { Box, Text } from '#/components/kit';
import { Section } from '#/components/Section';
import { SectionTitle } from '#/components/SectionTitle';
import { trackAccountEvent } from '#/core/analytics';
import { callNumber } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { translate } from '#/core/texts';
import { useDealerInfo } from '#/features/session';
import { LinkRow } from '../LinkRow';

export function AccountManagerInfo() {
  const manager = useDealerInfo()?.representative;
  if (!manager) return null;

  const call = () => {
    trackAccountEvent('EVENT_NAME_CALL_MANAGER');
    void callNumber(manager.mobile ?? '', ExceptionContexts.MOBILE_NUMBER_LINK_EXCEPTION);
  };

  return (
    <Section testID="account-info-account-manager" shadow="1" p="$0">
      <Box px="$4" pt="$4">
        <SectionTitle text="account_manager" />
      </Box>
      <LinkRow testID="account-manager-btn" pt="$2" onPress={call}>
        <Text variant="large" color="$grey800" textAlign="left">
          {manager.name}
        </Text>
        <Text variant="caption" color="$blue500" textAlign="left">
          {translate('call_now')}
        </Text>
      </LinkRow>
    </Section>
  );
}
