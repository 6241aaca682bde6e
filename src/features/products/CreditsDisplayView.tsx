import { Spoken } from '@sellvane/platform/Spoken';
import { Icon } from '#/components/Icon';
import { type ColorValue, Divider, HStack, Image, Text, VStack } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { IMAGES } from '#/core/images';
import { translate } from '#/core/texts';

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
  return (
    <VStack px="$3" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
      <Row
        label={translate('required_credits') + additionalText}
        credits={requiredCredits}
        testID="ops-detail-required-credits"
      />
      <Divider bg="$grey100" />
      <Row label={translate('available_credits')} credits={totalCredits} testID="ops-detail-total-credits" />
    </VStack>
  );
}

function Row({ label, ...amount }: { label: string; credits: number; testID: string }) {
  return (
    <HStack alignItems="center" gap="$3" minH="$12">
      <Text flex={1} color="$grey800">
        {label}
      </Text>
      <CreditAmount {...amount} />
    </HStack>
  );
}

export function InsufficientCredits() {
  const title = `${translate('insufficent_credits')}!`;
  const reason = translate('ops_insufficient_credits');
  return (
    <Spoken text={`${title}\n${reason}`}>
      <HStack gap="$2" p="$3" borderRadius="$md" bg="$orange100">
        <Icon name="error" size="md" color="$orange600" />
        <VStack flex={1}>
          <Text fontFamily="$heading" variant="paragraph" color="$grey1000">
            {title}
          </Text>
          <Text fontSize={13} lineHeight={20} color="$grey800">
            {reason}
          </Text>
        </VStack>
      </HStack>
    </Spoken>
  );
}

interface CreditAmountProps {
  credits: number;
  color?: ColorValue;
  testID?: string;
}

/** A number of credits beside their coin. */
export function CreditAmount({ credits, color = '$grey1000', testID }: CreditAmountProps) {
  return (
    <HStack alignItems="center" gap="$1">
      <Image source={IMAGES.COIN_ICON} alt="" w={20} h={20} />
      <Text testID={testID} fontFamily="$heading" variant="paragraph" color={color}>
        {currencyFormat(credits)}
      </Text>
    </HStack>
  );
}
