import { Button, ButtonText, Center, Spinner, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import type { PhotographyBookingDetails } from '#/core/utilities';
import {
  CreditAmount,
  CreditsDisplayView,
  InsufficientCredits,
} from '#/features/products/CreditsDisplayView';
import { useBookingPrice } from './useBooking';

interface SpinPhotographyCreditsViewProps {
  carsCount: PhotographyBookingDetails['carsCount'];
  /** The booking is being sent. */
  isLoading: boolean;
  onPress: () => void;
}

export function SpinPhotographyCreditsView({
  carsCount,
  isLoading,
  onPress,
}: SpinPhotographyCreditsViewProps) {
  const { cost, creditsAvailable } = useBookingPrice(carsCount);

  if (isLoading) {
    return (
      <Center h={200}>
        <Spinner />
      </Center>
    );
  }
  return (
    <VStack gap="$4">
      <Text color="$textLight800">{translate('deduction_made')}</Text>
      <CreditsDisplayView requiredCredits={cost} totalCredits={Math.max(creditsAvailable, 0)} />
      {creditsAvailable < cost ? (
        <InsufficientCredits />
      ) : (
        <Button testID="ops-detail-sheet-apply-btn" size="xl" gap="$2" onPress={onPress}>
          <ButtonText fontFamily="$heading" variant="large">
            {translate('submit_for')}
          </ButtonText>
          <CreditAmount credits={cost} color="$singletons50" />
        </Button>
      )}
    </VStack>
  );
}
