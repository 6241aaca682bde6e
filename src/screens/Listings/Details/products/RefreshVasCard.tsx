/*
 * Shows the REFRESH card once refreshed_at is far enough from posted_at, with a press handler that
 * switches is_auto_refresh. The line with the daily time needs both the flag and the next date;
 * without either, the card stays but has no line.
 */
import { differenceInSeconds, relativeTimeFromNow } from '#/core/format';
import { useFormatMessage } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { AutomaticLine } from './AutomaticLine';
import { CardItemWrapper } from './CardItemWrapper';
import { useSwitchAutomaticProduct } from './useSwitchAutomaticProduct';

/** Posting counts as a refresh too, a few seconds apart. */
const isRefreshed = ({ posted_at, refreshed_at }: Listing) =>
  Boolean(posted_at && refreshed_at && differenceInSeconds(posted_at, refreshed_at) > 10);

/** A line must not break between the hour and its "pm". */
const timeOfDay = (date: string) => relativeTimeFromNow(date).time.replace(' ', '\u00a0');

export function RefreshVasCard({ listing }: { listing: Listing }) {
  const formatMessage = useFormatMessage();
  const onClick = useSwitchAutomaticProduct(listing, 'is_auto_refresh');
  // The limit is exclusive: a difference of 10 seconds still hides the card, 11 shows it. A
  // missing date hides it as well.
  if (!isRefreshed(listing)) return null;

  const { is_auto_refresh, will_auto_refresh_on } = listing.products_info ?? {};
  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.REFRESH} onClick={onClick}>
      {is_auto_refresh && will_auto_refresh_on ? (
        <AutomaticLine
          text={formatMessage('auto_applies_vas')}
          when={formatMessage('time_every_day', { time: timeOfDay(will_auto_refresh_on) })}
        />
      ) : null}
    </CardItemWrapper>
  );
}
