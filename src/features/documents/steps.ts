import { type EventName, EVENTS, trackEvent } from '#/core/analytics';
import { ACCOUNT_TYPES, type DocumentCode, DOCUMENTS_SCREEN_MAP } from '#/core/vocabulary';
import { useCurrentAccountType } from '#/features/session';

type Remaining = readonly string[];

// Each document still missing takes two steps: it is provided, then verified.
export const captureStep = (remaining: Remaining, document: DocumentCode) =>
  2 * remaining.indexOf(document) + 1;
export const verifyStep = (remaining: Remaining, document: DocumentCode) =>
  captureStep(remaining, document) + 1;

/** The screen that asks for the document after this one, or for the first of all. Nothing when none is left. */
export function nextCaptureScreen(remaining: Remaining, document = '') {
  const next = remaining[remaining.indexOf(document) + 1];
  return next ? DOCUMENTS_SCREEN_MAP[next as DocumentCode] : undefined;
}

/** Counts a step of the registration, under the event of the account kind that it is for. */
export function useTrackSetupStep() {
  const isAuction = useCurrentAccountType() === ACCOUNT_TYPES.AUCTION_ACCOUNT;

  return (events: { auction: EventName; dealer: EventName }) => {
    const event = isAuction ? events.auction : events.dealer;
    trackEvent(event, {
      pagetype: EVENTS.PAGE_TYPE_SETUP_ACCOUNT,
      pagegroup: isAuction ? EVENTS.PAGE_GROUP_AUCTION_ACCOUNT_SETUP : EVENTS.PAGE_GROUP_DEALER_ACCOUNT_SETUP,
    });
  };
}
