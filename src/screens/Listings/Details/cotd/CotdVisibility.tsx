/*
 * Frames the car-of-the-day status with an icon and a title, for accounts in which that product is
 * active.
 */
import { Icon } from '#/components/Icon';
import { Center, Heading, HStack, VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import { CreditSlug } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { useCredits } from '#/features/products/availability';
import { CotdStatus, Waiting } from './CotdStatus';

interface CotdVisibilityProps {
  listing: Listing | undefined;
  loading: boolean;
}

/** Where the listing stands with the car of the day. */
export function CotdVisibility({ listing, loading }: CotdVisibilityProps) {
  const hasProduct = useCredits().isProductActive(CreditSlug.COTD);
  // Returning before `CotdStatus` is drawn also keeps its lookup of free days from running.
  if (!hasProduct) return null;
  // The spinner covers both a missing record and a running load, so `CotdStatus` receives a
  // listing that is defined. A repeated load takes the status off the screen and mounts it afresh
  // afterwards.
  return (
    <Section testID="cotd-visibility-widget" mt="$0" borderRadius="$none" shadow="0">
      <VStack gap="$3">
        <HStack alignItems="center" gap="$2">
          <Center w="$7" h="$7" borderRadius="$full" bg="$teal50">
            <Icon name="local-fire-department" size={3} color="$teal600" />
          </Center>
          <Heading variant="title" color="$grey1000">
            {translate('cotd')}
          </Heading>
        </HStack>
        {loading || !listing ? <Waiting /> : <CotdStatus listing={listing} />}
      </VStack>
    </Section>
  );
}
