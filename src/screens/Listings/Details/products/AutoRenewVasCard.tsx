/*
 * Draws the card for automatic renewal, with a line that tells when the listing renews or expires.
 * A press hands the listing to opsAutoRenewalListing, and the event is sent from the callbacks, so
 * the press alone reports nothing.
 */
import { EVENTS } from '#/core/analytics';
import { relativeTimeFromNow } from '#/core/format';
import { dayWord, useFormatMessage } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { useOpsListingActions } from '#/features/products/onePackage/useOpsListingActions';
import { useListingActionsTracker } from '#/features/products/useListingActionsTracker';
import { AutomaticLine } from './AutomaticLine';
import { CardItemWrapper } from './CardItemWrapper';
import { ExpiresDesc } from './ExpiresDesc';

export function AutoRenewVasCard({ listing }: { listing: Listing }) {
  const { opsAutoRenewalListing } = useOpsListingActions();
  const { trackAutoRenewalListing } = useListingActionsTracker(EVENTS.PAGE_TYPE_LISTINGS_DETAIL);

  // The callback for confirming goes before the listing and the one for cancelling after it. Both
  // have the same shape, so the compiler would not notice a swap.
  const toggle = () =>
    opsAutoRenewalListing(
      () => trackAutoRenewalListing([listing.id], 'confirm'),
      listing,
      () => trackAutoRenewalListing([listing.id], 'cancel'),
    );

  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.RENEW} onClick={toggle}>
      <RenewalLine listing={listing} />
    </CardItemWrapper>
  );
}

function RenewalLine({ listing: { expires_on, products_info } }: { listing: Listing }) {
  const formatMessage = useFormatMessage();
  // Without automatic renewal only the expiry is left to show, and without that date no line at
  // all.
  if (!products_info?.is_auto_renew) return expires_on ? <ExpiresDesc desc={expires_on} /> : null;

  const next = products_info.will_auto_renew_on;
  // A missing date counts as 0 days and so takes the line for tomorrow; 3 days give "3" and the
  // word that fits it.
  const days = next ? relativeTimeFromNow(next).days : 0;
  return days > 0 ? (
    <AutomaticLine text={formatMessage('auto_renews_in')} when={`${days} ${dayWord(days)}`} />
  ) : (
    <AutomaticLine text={formatMessage('tomorrow_auto_renews')} when={formatMessage('tomorrow')} />
  );
}
