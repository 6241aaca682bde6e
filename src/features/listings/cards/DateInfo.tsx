/*
 * Draws the day an ad was posted and, after a bullet, the day of its last refresh when that came
 * clearly later. Without a posting date nothing is drawn, even if a refresh date exists.
 */
import { type ColorValue, HStack, type SpaceValue, Text } from '#/components/kit';
import { dateLong, differenceInSeconds } from '#/core/format';
import { translate } from '#/core/texts';
import type { Listing } from '../listing';

interface DateInfoProps extends Pick<Listing, 'posted_at' | 'refreshed_at'> {
  color?: ColorValue;
  mt?: SpaceValue;
}

/** The back end stamps a new ad as refreshed a moment after it was posted. */
const SAME_MOMENT = 10;

export function DateInfo({ posted_at, refreshed_at, color, mt }: DateInfoProps) {
  if (!posted_at) return null;

  // A difference of exactly 10 still counts as the posting itself, while 11 brings the second
  // date. A missing refreshed_at ends the test before any comparison.
  const isRefreshed = refreshed_at && differenceInSeconds(posted_at, refreshed_at) > SAME_MOMENT;
  const look = { variant: 'note', color } as const;
  return (
    <HStack flexWrap="wrap" columnGap="$1" mt={mt}>
      <Text testID="posted-date" {...look}>
        {`${translate('posted_on')} ${dateLong(posted_at)}`}
      </Text>
      {isRefreshed ? (
        <Text testID="last-updated-date" {...look}>
          {`• ${translate('last_updated')} ${dateLong(refreshed_at)}`}
        </Text>
      ) : null}
    </HStack>
  );
}
