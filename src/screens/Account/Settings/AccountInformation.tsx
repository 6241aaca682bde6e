import { isWeb } from '@sellvane/platform/device';
import { leftToRight } from '@sellvane/platform/mirror/directed';
import { Heading, Text, VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { type TextKey, translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { useDealerInfo } from '#/features/session';

const OWN = 'settings_screen.account_information';
const MANAGER = 'settings_screen.account_manager_information';

export function AccountInformation() {
  const isLarge = useIsLargeLayout();
  const { name_en, email, phone_number, representative: manager } = useDealerInfo() ?? {};
  return (
    <Section testID="account-information" shadow="1" flexDirection="row" gap="$6">
      <Details
        title={`${OWN}.title`}
        rows={[
          [`${OWN}.business_name`, name_en],
          [`${OWN}.email_address`, email],
          [`${OWN}.phone_number`, phone_number],
        ]}
      />
      {isWeb && isLarge ? (
        <Details
          title={`${MANAGER}.title`}
          rows={[
            [`${MANAGER}.name`, manager?.name],
            [`${MANAGER}.email_address`, manager?.email],
            [`${MANAGER}.phone_number`, manager?.mobile],
          ]}
        />
      ) : null}
    </Section>
  );
}

function Details({ title, rows }: { title: TextKey; rows: [label: TextKey, value?: string][] }) {
  return (
    <VStack flex={1} gap="$3">
      <Heading as="h2" textAlign="left">
        {translate(title)}
      </Heading>
      <VStack px="$4" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
        {rows.map(([label, value], index) => (
          <VStack key={label} py="$3" borderTopWidth={index > 0 ? 1 : 0} borderColor="$grey100">
            <Text variant="caption" color="$grey500" textAlign="left">
              {translate(label)}
            </Text>
            <Text
              selectable
              variant="large"
              color={value ? '$grey900' : '$grey400'}
              textAlign="left"
              style={value ? leftToRight : undefined}
            >
              {value || translate('unavailable')}
            </Text>
          </VStack>
        ))}
      </VStack>
    </VStack>
  );
}
