import { Heading, HStack, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';

const reasons = ['hibernated_reason_1', 'hibernated_reason_2'] as const;

/** Why an account may sleep, and who can wake it. */
export function Reasons() {
  return (
    <VStack testID="hibernated-reasons" w="$full" p="$4" gap="$3" borderRadius="$md" bg="$singletons200">
      <Text textAlign="left">{translate('hibernated_desc_1')}</Text>
      <VStack gap="$1">
        {reasons.map(reason => (
          <HStack key={reason} gap="$2" px="$2">
            <Heading size="xs" lineHeight="$sm">
              •
            </Heading>
            {/* Arabic letters reach below the line that belongs to this size. */}
            <Heading flex={1} size="xs" lineHeight="$sm" numberOfLines={2} textAlign="left">
              {translate(reason)}
            </Heading>
          </HStack>
        ))}
      </VStack>
      <Text textAlign="left">{translate('hibernated_desc_2')}</Text>
    </VStack>
  );
}
