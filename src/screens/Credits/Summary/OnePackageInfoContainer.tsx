/*
 * Stacks the balance card, the breakdown per product and a closing divider.
 */
import { Divider } from '#/components/kit';
import { ConsumptionBreakdown } from './ConsumptionBreakdown';
import { CreditsInfoCard } from './CreditsInfoCard';

export function OnePackageInfoContainer() {
  return (
    <>
      <CreditsInfoCard />
      <ConsumptionBreakdown />
      <Divider bg="$grey100" />
    </>
  );
}
