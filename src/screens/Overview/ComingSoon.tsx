import { translate } from '#/core/texts';
import { NoListingsSummary } from '#/features/performance';

/** Covers the figures that rental agents do not have yet. */
export function ComingSoon() {
  return <NoListingsSummary errorText={translate('coming_soon')} />;
}
