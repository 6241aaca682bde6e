/*
 * Draws the notice of a paused listing with the day of its deletion, which deletionDay works out.
 * The right to pause and the rental check together choose the texts around that day.
 */
import { isWeb } from '@sellvane/platform/device';
import { Heading, Text } from '#/components/kit';
import { dateFormatter, getFullMonth } from '#/core/format';
import { useFormatMessage, type FormatMessage } from '#/core/texts';
import { useListingRights } from '#/features/products/useListingRights';
import { useIsRentalAgentType } from '#/features/session';
import { NoticeBox } from './NoticeBox';

export function PausedListing({ lastStatusModifiedData = '' }: { lastStatusModifiedData?: string }) {
  const formatMessage = useFormatMessage();
  const { mayPause } = useListingRights();
  // Cars for rent are neither paused nor activated in the app.
  const canActivate = !useIsRentalAgentType() && mayPause;
  // Stands below the hooks, so that an empty date ends the render without changing their order.
  if (!lastStatusModifiedData) return null;

  const day = deletionDay(lastStatusModifiedData, formatMessage);
  return (
    <NoticeBox testID="paused-listing">
      <Heading variant="large" color="$grey1000">
        {formatMessage('inactive_listing')}
      </Heading>
      <Text variant="paragraph" color="$grey700">
        {formatMessage(canActivate ? (isWeb ? 'paused_desc_1_web' : 'paused_desc_1') : 'paused_desc')}
      </Text>
      <Text variant="paragraph" color="$grey700">
        {formatMessage('paused_desc_2')}
        <Text fontFamily="$heading" color="$grey1000">
          {day}
        </Text>
        {canActivate ? formatMessage('paused_desc_3') : '.'}
      </Text>
    </NoticeBox>
  );
}

/** 5 March 2026, in the local time and the user's language; a text that is no date stays as it is. */
export function deletionDay(date: string, formatMessage: FormatMessage) {
  const local = dateFormatter(date);
  if (!local) return date;
  // Relies on year, month and day in this order, split by dashes: '2026-03-05' gives 2026, 3 and
  // 5, as Number drops the leading zeros. Months count from 1 and the names from 0, so March is at
  // 3 - 1 = 2.
  const [year, month, day] = local.split('-').map(Number);
  return `${day} ${getFullMonth(formatMessage)[month! - 1]} ${year}`;
}
