import { PAACarIcon } from '#/components/icons/PAACarIcon';
import { Button, ButtonText, Heading, Text, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { listingsFromTop } from '#/features/listings';

/** An ad has been placed. */
export function ListingPAA() {
  const { goToTab } = useRoutes();

  return (
    <Screen safeArea p="$0" alignItems="center" justifyContent="center">
      <VStack w="90%" maxWidth={400} alignItems="center" gap="$2">
        <PAACarIcon />
        <Heading mt="$4" fontSize={22} color="$grey1000" textAlign="center">
          {translate('ad_is_live')}
        </Heading>
        <Text color="$grey600" textAlign="center">
          {translate('go_to_listings')}
        </Text>
        <Button
          testID="paa-ad-success-back-btn"
          w="$full"
          mt="$6"
          onPress={() => goToTab('ListingsScreen', listingsFromTop())}
        >
          <ButtonText>{translate('back_to_listings')}</ButtonText>
        </Button>
      </VStack>
    </Screen>
  );
}
