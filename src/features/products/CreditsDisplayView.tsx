import { Divider, HStack, Text, VStack } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { CreditAmount } from './CreditAmount';

interface CreditsDisplayViewProps {
  /** Follows the label of the required credits. */
  additionalText?: string;
  requiredCredits?: number;
  totalCredits?: number;
}

/** What something costs, and what the dealer has. */
export function CreditsDisplayView({
  additionalText = '',
  requiredCredits = 0,
  totalCredits = 0,
}: CreditsDisplayViewProps) {
  const formatMessage = useFormatMessage();
  return (
    <VStack px="$3" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
      <Row
        label={formatMessage('required_credits') + additionalText}
        credits={requiredCredits}
        testID="ops-detail-required-credits"
      />
      <Divider bg="$grey100" />
      <Row
        label={formatMessage('available_credits')}
        credits={totalCredits}
        testID="ops-detail-total-credits"
      />
    </VStack>
  );
}

function Row({ label, ...amount }: { label: string; credits: number; testID: string }) {
  return (
    <HStack alignItems="center" space="md" minH="$12">
      <Text flex={1} color="$grey800">
        {label}
      </Text>
      <CreditAmount {...amount} />
    </HStack>
  );
}
