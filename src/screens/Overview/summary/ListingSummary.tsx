import { Box, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { Section } from '#/components/Section';
import { EVENTS, trackEvent } from '#/core/analytics';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { listingsFromTop } from '#/features/listings';
import { NoListingsSummary } from '#/features/performance';
import { useIsRentalAgentType } from '#/features/session';
import { ComingSoon } from '../ComingSoon';
import { useGetListingsSummaryQuery } from './listingsSummary';
import { ListingSummaryPercentileView, SummaryItemHeader, SummaryItemsView } from './SummaryItemsView';

const section = {
  pagetype: EVENTS.PAGE_TYPE_HOME,
  pagegroup: EVENTS.PAGE_GROUP_OVERVIEW,
  page_section: EVENTS.PAGE_SECTION_LISTINGS_SUMMARY,
};

/** The dealer's listings by how well they do. Each line leads to its listings. */
export function ListingSummary() {
  const { goToTab } = useRoutes();
  const isRentalAgent = useIsRentalAgentType();
  const { data: items, isLoading } = useGetListingsSummaryQuery({ isQuiet: isRentalAgent });

  const showListings = (segment: string) =>
    goToTab('ListingsScreen', {
      ...listingsFromTop(),
      selectedRatingType: { key: segment, text: segment },
    });
  const showAll = () => {
    trackEvent('EVENT_NAME_VIEW_ALL', section);
    showListings('all');
  };
  const showRating = (slug: string) => {
    trackEvent('EVENT_NAME_LISTINGS_SUMMARY_CLICK', {
      ...section,
      listing_summary_segment: slug,
    });
    showListings(slug);
  };

  const cover = isRentalAgent ? (
    <ComingSoon />
  ) : items?.every(({ count }) => !count) ? (
    <NoListingsSummary errorText={translate('no_listings_summary')} />
  ) : null;

  return (
    <Section testID="listings-summary" minHeight={244} mt="$0" py="$2" shadow="0">
      {/* What lies under the cover is out of the keyboard's reach too. */}
      <VStack flexGrow={1} aria-hidden={!!cover} {...{ inert: !!cover }}>
        <SummaryItemHeader onViewAll={showAll} />
        {/* Lines would shine through the cover and run into its words. */}
        {cover ? null : items ? (
          <Box
            flexGrow={1}
            borderRadius="$lg"
            borderColor="$grey100"
            $md-flexDirection="row"
            $md-alignItems="center"
            $md-gap="$8"
            $md-px="$6"
            $md-my="$2"
            $md-borderWidth="$1"
          >
            <ListingSummaryPercentileView summaryItems={items} />
            <SummaryItemsView summaryItems={items} onSummaryItemPress={showRating} />
          </Box>
        ) : isLoading ? (
          <Loader top={52} />
        ) : (
          <LoadFailure flexGrow={1} justifyContent="center" />
        )}
      </VStack>
      {cover}
    </Section>
  );
}
