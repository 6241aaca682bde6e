/*
 * Loads a listing's product history in one request and shows it under a title, shortened at first.
 * `Entries` deals with loading, failure and purchases, while `EntryList` holds the open or
 * collapsed state and passes it to the toggle through the number of rows shown.
 */
import { useState } from 'react';
import { Box, Heading, Spinner, Text } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import { useOnListingPurchase } from '#/features/credits/creditsConsumptionHistoryState';
import { useWidgetData } from '../useWidgetData';
import { shownEntries } from './entries';
import { ListingProductHistoryItem } from './ListingProductHistoryItem';
import { LoaderOrViewMore } from './LoaderOrViewMore';
import { getListingVASHistoryApi, type ProductHistoryEntry } from './productHistory';

/**
 * The cut and the toggle must use the same number, because the toggle tells its state from it.
 */
const COLLAPSED = 2;
/** More than any listing has had: the whole history comes at once. */
const ALL = 1000;

export function ListingProductHistory({ listing_uuid }: { listing_uuid: string }) {
  return (
    <Section testID="product-history-widget" mt="$0" borderRadius="$none" shadow="0">
      <Heading variant="title" color="$grey1000" mb="$2">
        {translate('listing_product_history.title')}
      </Heading>
      <Entries listing={listing_uuid} />
    </Section>
  );
}

function Entries({ listing }: { listing: string }) {
  // The signal is handed on to the request, so the query can cancel it.
  const { data, isLoading, hasFailed, refetch } = useWidgetData('product-history', listing, async signal =>
    shownEntries((await getListingVASHistoryApi(listing, 1, ALL, signal)).data),
  );
  useOnListingPurchase(() => {
    // A list that is only just loading will have it anyway.
    if (data) void refetch();
  });

  // Data is checked first, so entries already there stay in view instead of giving way to a
  // spinner or a failure notice.
  if (data) return <EntryList entries={data} />;
  if (isLoading) {
    return (
      <Box py="$3" alignItems="center">
        <Spinner size="small" />
      </Box>
    );
  }
  return hasFailed ? <LoadFailure /> : null;
}

function EntryList({ entries }: { entries: ProductHistoryEntry[] }) {
  const [isCollapsed, setCollapsed] = useState(true);
  // Of five entries a collapsed list shows two and an open one all five. With two or fewer nothing
  // is hidden, and the toggle is left out.
  const shown = isCollapsed ? entries.slice(0, COLLAPSED) : entries;
  if (!entries.length) {
    return (
      <Text variant="large" color="$grey800" textAlign="center" py="$3">
        {translate('no_results_header')}
      </Text>
    );
  }
  // Keys by position are enough here, since the rows keep no state of their own that could end up
  // at another entry.
  return (
    <>
      {shown.map((entry, index) => (
        <ListingProductHistoryItem key={index} item={entry} isFirst={index === 0} />
      ))}
      {entries.length > COLLAPSED ? (
        <LoaderOrViewMore
          limitedData={shown}
          viewLessLimit={COLLAPSED}
          viewAll={() => setCollapsed(false)}
          viewLess={() => setCollapsed(true)}
        />
      ) : null}
    </>
  );
}
