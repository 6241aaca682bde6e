/*
 * Draws one usage entry per visible bucket, inside a card that also carries the renewal date in
 * the long format. The buckets arrive filtered and ordered, so only the layout is decided here:
 * wrapping rows on a large layout, one column otherwise.
 */
import { Box } from '#/components/kit';
import { dateLong } from '#/core/format';
import { useIsLargeLayout } from '#/core/windowSize';
import { usePackageInfo } from '#/features/session';
import { usePackageRenewDateText, visibleBuckets } from '../figures';
import { BucketUsage } from './BucketUsage';
import { CreditsCard } from './CreditsCard';

export function CreditsInfoOldPackage() {
  const isLarge = useIsLargeLayout();
  const renewal = usePackageRenewDateText(dateLong);
  const buckets = visibleBuckets(usePackageInfo().credits);
  // With no active bucket the whole card goes, heading and renewal date included. The return has
  // to stay below the hooks, which must run in the same order on each render.
  if (buckets.length === 0) return null;

  return (
    <CreditsCard heading="credits_used" renewal={renewal}>
      <Box
        flexDirection={isLarge ? 'row' : 'column'}
        flexWrap={isLarge ? 'wrap' : 'nowrap'}
        gap={isLarge ? '$6' : '$4'}
        p="$4"
        borderWidth="$1"
        borderColor="$grey100"
        borderRadius="$md"
      >
        {buckets.map(bucket => (
          <BucketUsage key={bucket.slug} {...bucket} />
        ))}
      </Box>
    </CreditsCard>
  );
}
