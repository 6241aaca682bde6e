import { EVENTS } from '#/core/analytics';
import { relativeTimeFromNow } from '#/core/format';
import { dayWord, useFormatMessage } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { useListingActionsTracker, useOpsListingActions } from '#/features/listings/pending';
import { AutomaticLine } from './AutomaticLine';
import { CardItemWrapper } from './CardItemWrapper';
import { ExpiresDesc } from './ExpiresDesc';

export function AutoRenewVasCard({ listing }: { listing: Listing }) {
  const { opsAutoRenewalListing } = useOpsListingActions();
  const { trackAutoRenewalListing } = useListingActionsTracker();

  const track = (status: string) =>
    trackAutoRenewalListing(
      EVENTS.PAGE_TYPE_LISTINGS_DETAIL,
      EVENTS.PAGE_GROUP_MY_LISTINGS,
      [listing.id],
      status,
    );

  return (
    <CardItemWrapper
      product={OP_VAS_HISTORY_PRODUCTS.RENEW}
      onClick={
        opsAutoRenewalListing &&
        (() =>
          opsAutoRenewalListing(
            () => track('confirm'),
            () => track('cancel'),
            [listing],
          ))
      }
    >
      <RenewalLine listing={listing} />
    </CardItemWrapper>
  );
}

function RenewalLine({ listing: { expires_on, products_info } }: { listing: Listing }) {
  const formatMessage = useFormatMessage();
  if (!products_info?.is_auto_renew) return expires_on ? <ExpiresDesc desc={expires_on} /> : null;

  const next = products_info.will_auto_renew_on;
  const days = next ? relativeTimeFromNow(next).days : 0;
  return days > 0 ? (
    <AutomaticLine text={formatMessage('auto_renews_in')} when={`${days} ${dayWord(days)}`} />
  ) : (
    <AutomaticLine text={formatMessage('tomorrow_auto_renews')} when={formatMessage('tomorrow')} />
  );
}
