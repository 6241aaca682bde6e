import { unlessLate, useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { useState } from 'react';
import { negotiationListingEvents } from '../../Analytics/eventParams';
import {
  NEGOTIATIONS_ACCEPT,
  NEGOTIATIONS_CHAT,
  NEGOTIATIONS_COUNTER,
  QJA_ACCEPT_OFFER,
  QJA_COUNTER_OFFER,
} from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { requireNetwork } from '../../Client/performRequest';
import { ACCEPT, COUNTER, PENDING_SLUG } from '../../Constants/Constants';
import { showFailure, showSuccess } from '../../Helpers/showToastMessage';
import { type LiveNode, negotiationNode } from '../../Realtime/nodes';
import {
  getOfferAmount,
  isBiddersOffer,
  type Negotiation,
  type NegotiationOffer,
} from '../../Records/Negotiation';
import { answeredOrShown, PATIENCE } from '../../Requests/answeredOrShown';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import { getCurrentSession } from '../../Session/currentSession';
import { useAuctionUser } from '../../State/hooks';
import { translate } from '../../Translations/translate';
import { type Footer, slugOf, withNews } from './describeThread';
import { acceptance, counterOffer, hasSamePrice, type Move } from './moves';

type Action = typeof ACCEPT | typeof COUNTER;

const EVENTS = {
  [ACCEPT]: [QJA_ACCEPT_OFFER, NEGOTIATIONS_ACCEPT],
  [COUNTER]: [QJA_COUNTER_OFFER, NEGOTIATIONS_COUNTER],
} as const;

interface Haggle {
  negotiation: Negotiation;
  footer: Footer;
  acceptedStatusId: number | undefined;
  /** Asks the back office how the negotiation stands, and shows it. */
  lookAgain: () => Promise<Negotiation>;
  /** Whether nothing would be heard of the seller's next move. */
  isDeaf: boolean;
}

/**
 * The bidder's two moves, and which of their sheets is open. The requests are made here and not in the sheets:
 * one that is closed and opened again must not send a second time.
 */
export function useHaggling({ negotiation, footer, acceptedStatusId, lookAgain, isDeaf }: Haggle) {
  const userId = useAuctionUser()?.id;
  const offers = negotiation.negotiation_offers ?? [];

  // Either move answers the offer that was last when its sheet was opened. A new one may name the same price.
  const [opened, setOpened] = useState<{ action: Action; on: Negotiation }>();
  const isOpen =
    opened &&
    footer.kind === 'actions' &&
    hasSamePrice(opened.on, negotiation) &&
    opened.on.negotiation_offers?.length === negotiation.negotiation_offers?.length &&
    // What can be done about it lies behind the sheet.
    !(isDeaf && opened.action === ACCEPT);
  if (opened && !isOpen) setOpened(undefined);

  const closeSheet = () => setOpened(undefined);

  /** A move answers the price that was on the screen when it was confirmed. */
  const isAsConfirmed = (now: Negotiation) => slugOf(now) === PENDING_SLUG && hasSamePrice(now, negotiation);

  const newest = useNewestOnly();
  const [make, { isLoading: isSending }] = useAuctionMutation(
    ({ send, isIn }: Move, about) => {
      const node = negotiationNode(negotiation.id);
      return whileFollowing(node, async readLive => {
        await requireNetwork();
        // The line to the database may have died a moment ago. If nobody can say so in time, the screen holds.
        const look = () =>
          withTimeLimit(lookAgain(), PATIENCE, () => new RequestError('timeout')).catch(() => negotiation);
        // Whoever has signed on meanwhile has confirmed nothing.
        const answered = await unlessLate(look, getCurrentSession);
        const sendUnlessChanged = async () => {
          if (![answered, withNews(answered, readLive())].every(isAsConfirmed)) {
            const body = { error: translate('Negotaitions.hasChanged') };
            return showFailure(new RequestError('refused', 'Changed', { body }), { about: about() });
          }
          const { message } = await newest(send);
          showSuccess(message, about());
          // The database may tell of it later.
          lookAgain().catch(() => {});
        };
        const find = async () => isIn(await lookAgain());
        return answeredOrShown({ send: sendUnlessChanged, node, isShown: isIn, find, newest, about });
      });
    },
    { onSuccess: closeSheet, onFailure: closeSheet, nameOf: () => negotiation.inventory?.full_title },
  );

  const onActionsPress = (action: Action) => {
    const [event, section] = EVENTS[action];
    const details = { userId, carMakeAndModel: negotiation.inventory?.full_title };
    triggerEvent(event, negotiationListingEvents(NEGOTIATIONS_CHAT, 'tap', section, details));
    setOpened({ action, on: negotiation });
  };

  // A sheet that is sliding out can still be reached with the keyboard.
  const maySend = (action: Action) => opened?.action === action;
  const ownAmounts = offers.map(({ owner, amount = 0 }) => (owner?.id === userId ? amount : 0));

  return {
    openSheet: opened?.action,
    onActionsPress,
    closeSheet,
    isSending,
    /** What the seller asks by now; nothing before the first offer. */
    askedPrice: lastPriceIn(offers),
    /** The same once it was revised. The first entry may be the seller's, with the bidder's own bid in it. */
    revisedPrice: lastPriceIn(offers.slice(1)),
    highestOffer: Math.max(0, ...ownAmounts),
    accept: () => {
      if (maySend(ACCEPT)) void make(acceptance(negotiation, acceptedStatusId));
    },
    counter: (amount: number) => {
      if (maySend(COUNTER) && userId !== undefined) void make(counterOffer(negotiation, userId, amount));
    },
  };
}

function lastPriceIn(offers: NegotiationOffer[]) {
  const sellersOffer = offers.findLast(offer => !isBiddersOffer(offer));
  return sellersOffer && getOfferAmount(sellersOffer);
}

/** Hears of the seller's next price until the work is done. A screen that the bidder has left would miss it. */
async function whileFollowing<Value, Result>(
  node: LiveNode<Value> | undefined,
  work: (readLive: () => Value | undefined) => Promise<Result>,
) {
  let live: Value | undefined;
  const detach = node?.follow(
    value => (live = value),
    () => {},
  );
  return work(() => live).finally(() => detach?.());
}
