import { RequestError } from '@sellvane/platform/requests/RequestError';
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
import { negotiationCounterRequest, negotiationStatusUpdateRequest } from '../../Api/negotiations';
import { ACCEPT, COUNTER } from '../../Constants/Constants';
import { showSuccess } from '../../Helpers/showToastMessage';
import type { Status } from '../../Records/Auction';
import type { Negotiation } from '../../Records/Negotiation';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import { useAuctionUser } from '../../State/useAuctionSelector';
import type { Footer } from './describeThread';

type Action = typeof ACCEPT | typeof COUNTER;

const EVENTS = {
  [ACCEPT]: [QJA_ACCEPT_OFFER, NEGOTIATIONS_ACCEPT],
  [COUNTER]: [QJA_COUNTER_OFFER, NEGOTIATIONS_COUNTER],
} as const;

interface Haggle {
  negotiation: Negotiation;
  footer: Footer;
  acceptedStatusId: number | undefined;
  setStatus: (status: Status | undefined) => void;
}

/**
 * The bidder's two moves, and which of their sheets is open. The requests are made here and not in the sheets:
 * one that is closed and opened again must not send a second time.
 */
export function useHaggling({ negotiation, footer, acceptedStatusId, setStatus }: Haggle) {
  const userId = useAuctionUser()?.id;
  const offers = negotiation.negotiation_offers ?? [];

  // The accept sheet names no amount, so it stands only for the offer that it was opened on.
  const lastOffer = offers.at(-1);
  const [opened, setOpened] = useState<{ action: Action; on: typeof lastOffer }>();
  const isOvertaken =
    footer.kind !== 'actions' ||
    (opened?.action === ACCEPT && (!footer.canAccept || opened.on !== lastOffer));
  if (opened && isOvertaken) setOpened(undefined);

  const closeSheet = () => setOpened(undefined);

  const [accept, { isLoading: isAccepting }] = useAuctionMutation(
    async () => {
      if (acceptedStatusId === undefined)
        throw new RequestError('refused', 'The back office named no status to accept with');
      return negotiationStatusUpdateRequest(negotiation.id, { status_id: acceptedStatusId });
    },
    {
      onSuccess: ({ status, message }) => {
        closeSheet();
        setStatus(status);
        showSuccess(message);
      },
      onFailure: closeSheet,
    },
  );

  const [counter, { isLoading: isCountering }] = useAuctionMutation(
    (offer: { owner_id: number; amount: number }) =>
      negotiationCounterRequest({
        negotiation_offer: {
          ...offer,
          negotiation_offer_type: 'Buying',
          negotiation_id: negotiation.id,
          owner_type: 'AuctionUser',
          user_type: 'Bidder',
        },
      }),
    {
      onSuccess: ({ message }) => {
        closeSheet();
        showSuccess(message);
      },
      onFailure: closeSheet,
    },
  );

  const onActionsPress = (action: Action) => {
    const [event, section] = EVENTS[action];
    const details = { userId, carMakeAndModel: negotiation.inventory?.full_title };
    triggerEvent(event, negotiationListingEvents(NEGOTIATIONS_CHAT, 'tap', section, details));
    setOpened({ action, on: lastOffer });
  };

  // A sheet that is sliding out can still be reached with the keyboard.
  const maySend = (action: Action) => opened?.action === action && !isAccepting && !isCountering;
  const ownAmounts = offers.map(({ owner, amount = 0 }) => (owner?.id === userId ? amount : 0));

  return {
    openSheet: opened?.action,
    onActionsPress,
    closeSheet,
    isSending: isAccepting || isCountering,
    highestOffer: Math.max(0, ...ownAmounts),
    accept: () => {
      if (maySend(ACCEPT)) void accept();
    },
    counter: (amount: number) => {
      if (maySend(COUNTER) && userId !== undefined) void counter({ owner_id: userId, amount });
    },
  };
}
