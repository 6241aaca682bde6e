import { Loader } from '#/components/Loader';
import { Section } from '#/components/Section';
import type { Listing } from '#/features/listings';
import { AutoRenewVasCard } from './AutoRenewVasCard';
import { CotdVasCard } from './CotdVasCard';
import { FeatureVasCard } from './FeatureVasCard';
import { PremiumVasCard } from './PremiumVasCard';
import { RefreshVasCard } from './RefreshVasCard';

/** What the listing has of a one-package account's products, and what of it goes on by itself. */
export function AutoVASCards({ listing }: { listing: Listing | undefined }) {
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
