/*
 * Shows the bidder's bookings in tabs, one list per status. Each list reports its count upwards,
 * where it goes into the tab's title, and is told downwards whether it is selected. A change of
 * tab updates the selection and sends that tab's analytics event.
 */
import { type ReactNode, useState } from 'react';
import { auctionBookingsEvent } from '../../Analytics/eventParams';
import { QJA_DELIVERED, QJA_IN_TRANSFER, QJA_PENDING_PAYMENTS } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { withCount } from '../../Helpers/texts';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CustomTabs } from '../../Widgets/CustomTabs';
import { MainHeader } from '../../Widgets/MainHeader';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { CarBookingListing } from './CarBookingListing';

/**
 * The order matters: it sets the order of the tabs, the meaning of the index in onIndexChanged and
 * the tab selected at the start. Status is derived from these entries, so a new stage starts with
 * a new entry here.
 */
const TABS = [
  {
    status: 'pending-payment',
    title: 'Bookings.pendingPayments',
    event: QJA_PENDING_PAYMENTS,
    section: 'Pending Payments',
  },
  { status: 'in-transfer', title: 'Bookings.inTransfer', event: QJA_IN_TRANSFER, section: 'In Transfer' },
  { status: 'delivered', title: 'Bookings.delivered', event: QJA_DELIVERED, section: 'Delivered' },
] as const;

type Status = (typeof TABS)[number]['status'];

/** The bidder's bookings, one list for each stage on a car's way. */
export function Bookings() {
  const user = useAuctionUser();
  const [selected, setSelected] = useState<Status>(TABS[0].status);
  // A status that has not reported yet has no key, and its title counts 0. One whose list failed
  // to load has the key with undefined, which is passed to withCount as it is; hence the test with
  // 'in' below, where ?? 0 would merge the two cases.
  const [counts, setCounts] = useState<Partial<Record<Status, number>>>({});

  const onIndexChanged = (index: number) => {
    // The assertion holds as long as the tabs are built from TABS in the same order, as they are
    // below.
    const { status, event, section } = TABS[index]!;
    setSelected(status);
    triggerEvent(event, auctionBookingsEvent(user, event, section, `View ${section}`));
  };

  // The updater form merges into the latest counts, so lists that report in the same batch do not
  // erase each other: 3 pending and then 5 delivered leaves both.
  const listOf = (status: Status) => (
    <CarBookingListing
      status={status}
      isSelected={status === selected}
      onCount={count => setCounts(others => ({ ...others, [status]: count }))}
    />
  );

  // Object.fromEntries widens the keys to string, so the cast restores Status; it is true because
  // each status in TABS gets a scene.
  return (
    <ScreenFrame isWide testID="auction-bookings" edges={[]} background={Colors.calenderEmptyColor}>
      <MainHeader showBackIcon />
      <CustomTabs
        routesObject={TABS.map(({ status, title }) => ({
          key: status,
          title: withCount(translate(title), status in counts ? counts[status] : 0),
        }))}
        sceneObject={
          Object.fromEntries(TABS.map(({ status }) => [status, listOf(status)])) as Record<Status, ReactNode>
        }
        onIndexChanged={onIndexChanged}
      />
    </ScreenFrame>
  );
}
