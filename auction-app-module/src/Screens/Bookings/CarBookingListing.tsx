import { useEffect, useEffectEvent, useState } from 'react';
import { getBookingListing } from '../../Api/bookings';
import { useUserPages } from '../../Requests/useUserPages';
import { translate } from '../../Translations/translate';
import { AuctionShimmers } from '../../Widgets/AuctionShimmers';
import { CardList } from '../../Widgets/CardList';
import { RenderNoResultView } from '../../Widgets/NoResults';
import { BookingCard } from './BookingCard';
import { bookingsChanged } from './bookingsChanged';

interface CarBookingListingProps {
  status: string;
  /** Each time it becomes the list in front, it starts again from its first page. */
  isSelected: boolean;
  /** Hears how many bookings are loaded; nothing after a failure to load any. */
  onCount: (count: number | undefined) => void;
}

export function CarBookingListing({ status, isSelected, onCount }: CarBookingListingProps) {
  const { rows, paging, onRefresh, ...list } = useUserPages((user, page) =>
    getBookingListing(page, user, status),
  );

  const tellCount = useEffectEvent(onCount);
  const count = paging.failedPart && !rows.length ? undefined : rows.length;
  useEffect(() => tellCount(count), [count]);

  const reload = useEffectEvent(() => {
    if (!paging.isLoading) onRefresh();
  });
  useEffect(() => {
    if (isSelected) reload();
  }, [isSelected]);
  useEffect(() => bookingsChanged.subscribe(() => reload()), []);

  // Only a pull shows the pull's spinner: it would push the rows down at every change of tab.
  const [wasPulled, setPulled] = useState(false);
  if (wasPulled && !paging.isRefreshing) setPulled(false);
  const pull = () => {
    setPulled(true);
    onRefresh();
  };

  return (
    <CardList
      {...list}
      testID={`bookings-${status}`}
      rows={rows}
      paging={{ ...paging, isRefreshing: wasPulled }}
      onRefresh={pull}
      renderItem={({ item }) => <BookingCard booking={item} />}
      contentContainerStyle={{ paddingBottom: 100 }}
      onEndReachedThreshold={0.3}
      loader={<AuctionShimmers bookingCard />}
      empty={<RenderNoResultView subTitle={translate('Common.noDataFoundBookings')} />}
    />
  );
}
