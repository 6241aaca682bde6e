/*
 * Shows a titled loader until the listing is there, and then hands its id to the performance
 * overview. Rental agents get no overview once the listing has loaded.
 */
import { isWeb } from '@sellvane/platform/device';
import { Box, Heading } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import type { Listing } from '#/features/listings';
import { PerformanceOverview } from '#/features/performance';
import { useIsRentalAgentType } from '#/features/session';

/** The listing's figures, or their place while it loads. */
export function Performance({ listing }: { listing: Listing | undefined }) {
  // Both hooks stand above the early returns, because React needs the same hooks to run in each
  // render.
  const isRentalAgent = useIsRentalAgentType();
  const isLarge = useIsLargeLayout();
  if (!listing) {
    return (
      <Section testID="performance-overview-widget" mt="$0" minHeight={580} shadow="0">
        <Heading variant="title" color="$grey1000">
          {translate('performance')}
        </Heading>
        <Box h={100}>
          <Loader minH={100} />
        </Box>
      </Section>
    );
  }
  if (isRentalAgent) return null;
  // Graph sizes are passed on the web only; elsewhere `graphStyle` stays undefined and the
  // overview gets no sizes from here.
  return (
    <PerformanceOverview
      key="performance-overview-details"
      title={translate('performance')}
      listingId={listing.id}
      graphStyle={isWeb ? (isLarge ? wideGraph : narrowGraph) : undefined}
    />
  );
}

/**
 * The wide graph also fixes its width, which the narrow one leaves open.
 */
const wideGraph = { svgGraphHeight: 550, maxHeight: 387, width: 850 };
const narrowGraph = { svgGraphHeight: 360, maxHeight: 360 };
