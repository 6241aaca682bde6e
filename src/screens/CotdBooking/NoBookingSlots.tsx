import { NoBookingSlotsIcon } from '#/components/icons/NoBookingSlotsIcon';
import { Button, ButtonText, Center, Heading, Text, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { translate } from '#/core/texts';

interface NoBookingSlotsProps {
  /** The way back leads to the listing's own page, not to the list. */
  isOverListing: boolean;
  closeModal: () => void;
}

export function NoBookingSlots({ isOverListing, closeModal }: NoBookingSlotsProps) {
  return (
    <Screen safeArea>
      <Center flex={1}>
        <VStack w="$full" maxWidth={400} alignItems="center" gap="$5">
          <Heading color="$grey1000">{translate('cotd_no_available_slots')}</Heading>
          <NoBookingSlotsIcon />
          <Text color="$grey700" textAlign="center">
            {translate('cotd_all_slots_are_booked')}
          </Text>
          <Button size="xl" w="$full" onPress={closeModal}>
            <ButtonText variant="large">
              {translate(isOverListing ? 'return_to_listing' : 'return_to_listings')}
            </ButtonText>
          </Button>
        </VStack>
      </Center>
    </Screen>
  );
}
