import { toasts } from '@sellvane/platform/overlay/toasts';
import { useEffect } from 'react';
import { getFormattedAmount } from '../Helpers/amounts';
import { useCurrencyCode } from '../State/hooks';
import { translate } from '../Translations/translate';
import { getCurrentPrice } from './standing';
import { statusOf } from './statusOf';
import type { LiveAuction } from './useLiveAuction';

/** Automatic bids answer one another at once: only where they stop is news. */
const REST = 1000;
/** After "you have been outbid", new prices are read out at most this often. */
const PAUSE = 15_000;
/** How long the news can be found on the screen. */
const DURATION = 5000;

function useNews(live: LiveAuction) {
  const currencyCode = useCurrencyCode();
  const { cardState, offerState, position, myBidAmount } = live;
  if (offerState === 'live') {
    const amount = getFormattedAmount(getCurrentPrice(cardState), currencyCode) ?? '';
    return position === 'outbid' ? translate('OfferDetail.outbid', { amount }) : undefined;
  }
  const hasJustEnded = offerState === 'completed' || offerState === 'negotiation-opened';
  const isWatcher = offerState === 'completed' && !myBidAmount;
  const status = isWatcher ? undefined : statusOf(live);
  return [hasJustEnded && translate('Bookings.endDateTime'), status && translate(status)]
    .filter(Boolean)
    .join('\n');
}

/** What was said last, and when. An auction's page and its pictures are two screens, which must not both say it. */
let last: { id?: number; news?: string; at: number } = { at: 0 };

/**
 * Says to who cannot see it that the bidder has been outbid, that the auction has ended, and what the seller answers.
 * How it stood when the auction was opened is on the screen.
 */
export function useSpokenNews(live: LiveAuction) {
  const news = useNews(live);
  const { id } = live.cardState;
  const isRunning = live.offerState === 'live';
  useEffect(() => {
    if (!news || id !== last.id) last = { id, news, at: 0 };
    if (!news || news === last.news) return;
    const isMoreOfIt = isRunning && last.news;
    const timer = setTimeout(
      () => {
        last = { id, news, at: Date.now() };
        toasts.show({ text: news, duration: DURATION });
      },
      isMoreOfIt ? Math.max(REST, last.at + PAUSE - Date.now()) : REST,
    );
    return () => clearTimeout(timer);
  }, [id, news, isRunning]);
}
