/*
 * Loads the visibility figures of one listing through useWidgetData and shows a loader, a failure
 * or the figures. The rating colours the top border, which is drawn before any data has come.
 */
import { Box, Heading } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import type { Listing } from '#/features/listings';
import { NoListingsSummary } from '#/features/performance';
import { useWidgetData } from '../useWidgetData';
import { fetchListingsVisibility } from './visibilityApi';
import { getRatingColor, VisibilityFigures } from './VisibilityFigures';

/** How the listing compares with others of its make and model, and what would help it. */
export function ListingVisibility({ listing }: { listing: Listing }) {
  // The listing's id is part of the query key, so another listing loads its own figures. Until the
  // page has its current listing, the query waits and counts as loading.
  const { data, isLoading, hasFailed } = useWidgetData('listing-visibility', listing.id, signal =>
    fetchListingsVisibility({ lisitingUuid: listing.id }, signal),
  );
  // An empty object means loaded, but nothing to compare with: the notice then appears below the
  // figures. After a failure data is undefined, which does not count as empty.
  const hasNoMarket = !isLoading && data && !Object.keys(data).length;
  return (
    <Section testID="listing-visibility-widget" mt="$0" p="$0" borderRadius="$none" shadow="0">
      <Box
        testID="tour-guide-first"
        minHeight={200}
        p="$4"
        gap="$3"
        borderTopWidth="$2"
        borderColor={getRatingColor(data?.rating)}
      >
        <Heading variant="title" color="$grey1000">
          {translate('listing_visibility')}
        </Heading>
        {isLoading ? (
          <Box h={150}>
            <Loader minH={150} />
          </Box>
        ) : hasFailed && !data ? (
          <LoadFailure />
        ) : (
          <VisibilityFigures data={data ?? {}} listing={listing} />
        )}
      </Box>
      {hasNoMarket ? <NoListingsSummary errorText={translate('no_listing_visibility')} /> : null}
    </Section>
  );
}
