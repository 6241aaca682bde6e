import { type EventName, EVENTS, trackEvent } from '#/core/analytics';
import { ACCOUNT_TYPES } from '#/core/vocabulary';
import { useCurrentAccountType } from '#/features/session';

/** Counts a step of the registration, under the event of the account kind that it is for. */
export function useTrackSetupStep() {
  const isAuction = useCurrentAccountType() === ACCOUNT_TYPES.AUCTION_ACCOUNT;

  return (events: { auction: EventName; dealer: EventName }) => {
    const event = isAuction ? events.auction : events.dealer;
    trackEvent(event, event, {
      pagetype: EVENTS.PAGE_TYPE_SETUP_ACCOUNT,
      pagegroup: isAuction ? EVENTS.PAGE_GROUP_AUCTION_ACCOUNT_SETUP : EVENTS.PAGE_GROUP_DEALER_ACCOUNT_SETUP,
    });
  };
}
