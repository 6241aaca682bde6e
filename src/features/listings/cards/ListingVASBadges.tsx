/*
 * Turns four product flags into tags, in a fixed order and along the direction that the caller
 * chooses. A missing flag counts as unset, and when no flag is set a single neutral tag is drawn
 * instead.
 */
import { HStack } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { ListingTag } from './ListingTag';

interface ListingVASBadgesProps {
  premium?: boolean;
  featured?: boolean;
  cotd_active?: boolean;
  cotd_booked?: boolean;
  direction: 'row' | 'column';
}

/** The paid products that work for an ad. */
export function ListingVASBadges({
  premium,
  featured,
  cotd_active,
  cotd_booked,
  direction,
}: ListingVASBadgesProps) {
  // A booked cotd shows up only while none is active: both flags together with featured give two
  // tags, not three. The neutral tag still tests all four flags.
  const formatMessage = useFormatMessage();
  return (
    <HStack flexDirection={direction} flexWrap="wrap" space="xs">
      {cotd_active ? (
        <ListingTag testId="cotd_active" label={formatMessage('cotd_active')} icon="local-fire-department" />
      ) : null}
      {cotd_booked && !cotd_active ? (
        <ListingTag testId="cotd_booked" label={formatMessage('cotd_booked')} icon="refresh" />
      ) : null}
      {premium ? <ListingTag testId="premium" label={formatMessage('premium')} icon="star" /> : null}
      {featured ? (
        <ListingTag testId="featured" label={formatMessage('featured')} icon="trending-up" />
      ) : null}
      {premium || featured || cotd_active || cotd_booked ? null : (
        <ListingTag
          testId="no_product_applied"
          label={formatMessage('no_product_applied')}
          bgColor="$light100"
        />
      )}
    </HStack>
  );
}
