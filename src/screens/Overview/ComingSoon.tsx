import { useFormatMessage } from '#/core/texts';
import { NoListingsSummary } from '#/features/performance';

/** Covers the figures that rental agents do not have yet. */
export function ComingSoon() {
  const formatMessage = useFormatMessage();
  return <NoListingsSummary errorText={formatMessage('coming_soon')} />;
}
