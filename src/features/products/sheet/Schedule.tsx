/*
 * Shows in an InfoBox when the product applies next: refresh gives the time of day, as it recurs
 * daily, and the others give the number of days left.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { Text } from '#/components/kit';
import { relativeTimeFromNow } from '#/core/format';
import { dayCount, translate } from '#/core/texts';
import { AutoRenewIcon } from '../AutoRenewIcon';
import type { OpsVasPayload } from '../opsDialogState';
import { InfoBox } from './InfoBox';

/** When a product that is being switched on will apply itself. */
export function Schedule({ product, date }: Pick<OpsVasPayload, 'product'> & { date?: string }) {
  // The quote's default expiry date is optional. Without it the box is left out, while the button
  // to enable stays.
  if (!date) return null;

  // Both are taken from the same date, but only one is shown: time for refresh, days for the rest,
  // renewal included.
  const { days, time } = relativeTimeFromNow(date);
  const isRenewal = product === 'renew';
  const isDaily = product === 'refresh';
  const heading = isDaily ? 'auto_applies_everyday_at' : 'auto_applies_vas_in';
  return (
    <InfoBox
      testID={isRenewal ? 'ops-detail-auto-renew-enable-desc' : 'ops-detail-auto-vas-desc'}
      heading={translate(isRenewal ? 'listing_will_renew' : heading)}
      explanation={translate(isRenewal ? 'auto_renew_desc' : 'auto_vas_desc')}
    >
      <AutoRenewIcon size="large" />
      <Text fontFamily="$medium" color="$blue600">
        {isDaily ? inOnePiece(time) : dayCount(days)}
      </Text>
    </InfoBox>
  );
}
