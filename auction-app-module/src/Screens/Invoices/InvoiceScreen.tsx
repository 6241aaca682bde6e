/*
 * Lists the user's payments page by page, each as an InvoiceCard. useUserPages calls the loader
 * with the user and a page, and its result is spread into CardList, which shows the shimmer as its
 * loader and a message when there is nothing to list. The screen also sends one event for each
 * time it is mounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { auctionInvoicesEvents } from '../../Analytics/eventParams';
import { QJA_VIEW_INVOICE } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { getInvoices } from '../../Api/bookings';
import { getUrlForInspectionReport } from '../../Api/getBaseUrl';
import type { CrmPayment } from '../../Records/Booking';
import { useUserPages } from '../../Requests/useUserPages';
import { useAuctionUser, useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CardSeparator } from '../../Widgets/Card';
import { CardList } from '../../Widgets/CardList';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { RenderNoResultView } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { InvoiceCard } from './InvoiceCard';
import { InvoicesShimmer } from './InvoicesShimmer';

/** The receipts of the bidder's verified booking payments. */
export function InvoiceScreen() {
  const user = useAuctionUser();
  const currencyCode = useCurrencyCode();
  // Leaves a tenth of the window free below the last card: 80 points where the height is 800.
  const { height } = useWindowDimensions();
  // The phone number is all that makes them this bidder's: an empty one would filter nothing.
  const payments = useUserPages<CrmPayment>(async ({ phone }, page) =>
    phone ? getInvoices(phone, page) : { rows: [] },
  );

  // An effect event reads the user of the latest render without being a dependency, so the effect
  // below can keep its empty list and count a view once.
  const countView = useEffectEvent(() =>
    triggerEvent(QJA_VIEW_INVOICE, auctionInvoicesEvents(user, QJA_VIEW_INVOICE)),
  );
  useEffect(() => countView(), []);

  // A payment without a uuid has no receipt to open: the empty value is passed on instead of an
  // address, and the card disables its button.
  return (
    <ScreenFrame isWide testID="auction-invoices" background={Colors.calenderEmptyColor}>
      <CustomHeader title={translate('Headers.invoices')} />
      <CardSeparator />
      <CardList
        {...payments}
        renderItem={({ item }) => (
          <InvoiceCard
            data={item}
            currencyCode={currencyCode}
            invoiceUrl={item.uuid && getUrlForInspectionReport(`/invoices/${item.uuid}`)}
          />
        )}
        contentContainerStyle={{ paddingBottom: height / 10 }}
        onEndReachedThreshold={0.3}
        loader={<InvoicesShimmer />}
        empty={<RenderNoResultView subTitle={translate('Common.noDataFoundInvoices')} />}
      />
    </ScreenFrame>
  );
}
