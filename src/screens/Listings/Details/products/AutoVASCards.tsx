/*
 * Stacks the cards of the products that a listing has. The renewal card is there for every
 * listing, while each of the others looks at the listing and draws nothing if its product is not
 * running. Their handlers go to CardItemWrapper, which decides whether a card can be pressed at
 * all. The lines under the headings come from products_info, which may be missing, and from the
 * listing's own expires_on for the renewal.
 */
import { Loader } from '#/components/Loader';
import { Section } from '#/components/Section';
import { EVENTS } from '#/core/analytics';
import { differenceInSeconds, relativeTimeFromNow } from '#/core/format';
import { dayCount, translate } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { useOpsListingActions } from '#/features/products/onePackage/useOpsListingActions';
import { useListingActionsTracker } from '#/features/products/useListingActionsTracker';
import { AutomaticLine, ExpiresDesc, PeriodLine } from './AutomaticLine';
import { CardItemWrapper, useSwitchAutomaticProduct } from './CardItemWrapper';

/** What the listing has of a one-package account's products, and what of it goes on by itself. */
export function AutoVASCards({ listing }: { listing: Listing | undefined }) {
  // The loader keeps a height of 250 while the listing is on its way.
  if (!listing) {
    return (
      <Section mt="$0" minHeight={250}>
        <Loader />
      </Section>
    );
  }
  return (
    <Section mt="$0" pt="$1" shadow="0">
      <AutoRenewVasCard listing={listing} />
      <CotdVasCard listing={listing} />
      <PremiumVasCard listing={listing} />
      <FeatureVasCard listing={listing} />
      <RefreshVasCard listing={listing} />
    </Section>
  );
}

export function CotdVasCard({ listing }: { listing: Listing }) {
  // Gets no onClick, so this card cannot be pressed: the car of the day has no automatic switch
  // here.
  return listing.is_cotd_active ? <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.COTD} /> : null;
}

export function FeatureVasCard({ listing }: { listing: Listing }) {
  // Called before the early return, since a hook must not be skipped when the listing loses or
  // gains the product.
  const onClick = useSwitchAutomaticProduct(listing, 'is_auto_feature');
  if (!listing.is_featured) return null;

  // The empty object stands in for missing products_info: all three values are then undefined and
  // PeriodLine draws nothing.
  const { is_auto_feature, will_auto_feature_on, featured_expires_on } = listing.products_info ?? {};
  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.FEATURED_ADS} onClick={onClick}>
      <PeriodLine isAutomatic={is_auto_feature} next={will_auto_feature_on} end={featured_expires_on} />
    </CardItemWrapper>
  );
}

export function PremiumVasCard({ listing }: { listing: Listing }) {
  const onClick = useSwitchAutomaticProduct(listing, 'is_auto_premium');
  if (!listing.is_premium) return null;

  // With the flag and a next date the line tells when the product applies itself again, even if an
  // end is known; otherwise it tells the end, if there is one.
  const { is_auto_premium, will_auto_premium_on, premium_expires_on } = listing.products_info ?? {};
  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.PREMIUM} onClick={onClick}>
      <PeriodLine isAutomatic={is_auto_premium} next={will_auto_premium_on} end={premium_expires_on} />
    </CardItemWrapper>
  );
}

/** Posting counts as a refresh too, a few seconds apart. */
const isRefreshed = ({ posted_at, refreshed_at }: Listing) =>
  Boolean(posted_at && refreshed_at && differenceInSeconds(posted_at, refreshed_at) > 10);

/** A line must not break between the hour and its "pm". */
const timeOfDay = (date: string) => relativeTimeFromNow(date).time.replace(' ', '\u00a0');

export function RefreshVasCard({ listing }: { listing: Listing }) {
  const onClick = useSwitchAutomaticProduct(listing, 'is_auto_refresh');
  // Eight seconds between posting and refreshing still count as the posting and give no card, and
  // neither does a listing that lacks one of the two dates.
  if (!isRefreshed(listing)) return null;

  // Needs the flag and the time together. There is no end to fall back on as with the other
  // products, so the card otherwise has only its heading.
  const { is_auto_refresh, will_auto_refresh_on } = listing.products_info ?? {};
  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.REFRESH} onClick={onClick}>
      {is_auto_refresh && will_auto_refresh_on ? (
        <AutomaticLine
          text={translate('auto_applies_vas')}
          when={translate('time_every_day', { time: timeOfDay(will_auto_refresh_on) })}
        />
      ) : null}
    </CardItemWrapper>
  );
}

/**
 * Has no early return, unlike its neighbours: renewal can be switched on for a listing that does
 * not have it yet.
 */
export function AutoRenewVasCard({ listing }: { listing: Listing }) {
  const { opsAutoRenewalListing } = useOpsListingActions();
  const { trackAutoRenewalListing } = useListingActionsTracker(EVENTS.PAGE_TYPE_LISTINGS_DETAIL);

  // The event is sent from one of the two callbacks, by the answer to the question. They differ
  // only in their place before or after the listing.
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
  // The expiry is of interest only while the listing does not renew itself; with neither, the card
  // has no line.
  if (!products_info?.is_auto_renew) return expires_on ? <ExpiresDesc desc={expires_on} /> : null;

  const next = products_info.will_auto_renew_on;
  // No date gives 0 days, and 0 or less reads as tomorrow. From 1 upwards the number goes through
  // dayCount.
  const days = next ? relativeTimeFromNow(next).days : 0;
  return days > 0 ? (
    <AutomaticLine text={translate('auto_renews_in')} when={dayCount(days)} />
  ) : (
    <AutomaticLine text={translate('tomorrow_auto_renews')} when={translate('tomorrow')} />
  );
}
