import { MetricsSizes } from '../Theme/MetricsSizes';
import { Placeholder } from './Placeholder';
import { ShimmerCards } from './ShimmerCards';

export function MakeListShimmer() {
  return (
    <ShimmerCards count={20} cardStyle={{ paddingVertical: MetricsSizes.large }}>
      <Placeholder width={150} height={15} radius={3} />
    </ShimmerCards>
  );
}
