/*
 * Puts the bucket rows above a divider and the renewal line.
 */
import { Divider } from '#/components/kit';
import { OldCreditsInfoCard } from './OldCreditsInfoCard';
import { RenewalLine } from './RenewalLine';

export function OldPackageInfoContainer() {
  return (
    <>
      <OldCreditsInfoCard />
      <Divider bg="$grey100" />
      <RenewalLine color="$grey600" />
    </>
  );
}
