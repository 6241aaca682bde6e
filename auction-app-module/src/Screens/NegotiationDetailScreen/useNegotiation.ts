import { useEffect, useEffectEvent } from 'react';
import { getAuctionDetails } from '../../Api/auctions';
import { getSpecificNegotiation } from '../../Api/negotiations';
import { withKnownSale } from '../../Bidding/standing';
import { ACCEPTED_SLUG, PENDING_SLUG } from '../../Constants/Constants';
import { useIsUpToDate } from '../../Realtime/line';
import { auctionNode, type LiveNode, negotiationNode } from '../../Realtime/nodes';
import { useLive } from '../../Realtime/useLive';
import type { Negotiation } from '../../Records/Negotiation';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useAuctionUser } from '../../State/hooks';
import { negotiationSeen } from '../NegotiationScreen/negotiationSeen';
import { slugOf, withNews } from './describeThread';

/** With the auction of an accepted one, which says whether the sale is final. The thread can do without that. */
async function getNegotiationData(id: number) {
  const { negotiation, statuses } = await getSpecificNegotiation(id);
  const auctionId = slugOf(negotiation) === ACCEPTED_SLUG ? negotiation.auction?.id : undefined;
  const auction = auctionId ? await getAuctionDetails(auctionId).catch(() => undefined) : undefined;
  return { negotiation, auction, acceptedStatusId: statuses.find(({ slug }) => slug === ACCEPTED_SLUG)?.id };
}

/** Passes over records that are not whole yet: without a status, or pending without a step. */
function updatesOf(id: number | undefined): LiveNode<Negotiation> | undefined {
  const node = negotiationNode(id);
  const isWhole = (value: Negotiation | undefined) =>
    slugOf(value) === PENDING_SLUG ? value?.negotiation_jump : slugOf(value);
  return (
    node && {
      path: node.path,
      follow: (onValue, onFailure) => node.follow(value => isWhole(value) && onValue(value), onFailure),
    }
  );
}

/** One negotiation as it stands: loaded, followed while it is pending, and its auction once it is accepted. */
export function useNegotiation(id: number | undefined) {
  const userId = useAuctionUser()?.id;
  const { data, isLoading, hasFailed, loadAgain, lookAgain } = useAuctionQuery(
    ['negotiation', id],
    id === undefined ? undefined : () => getNegotiationData(id),
  );
  const wasPending = slugOf(data?.negotiation) === PENDING_SLUG;
  const { value: live, hasFailed: isDeaf } = useLive(wasPending ? updatesOf(id) : undefined);
  // Requests may get through while the line is down, as after a return to the app: the seller may ask more by then.
  const isUpToDate = useIsUpToDate();
  const isLive = live !== undefined && isUpToDate;
  const negotiation = data && withNews(data.negotiation, live);
  const slug = slugOf(negotiation);

  const showOutcome = useEffectEvent(loadAgain);
  const hasJustSettled = wasPending && slug !== PENDING_SLUG;
  useEffect(() => {
    if (hasJustSettled) showOutcome();
  }, [hasJustSettled]);

  const tellList = useEffectEvent(() => negotiation && negotiationSeen.notify(negotiation));
  useEffect(() => void tellList(), [slug]);

  const { value: liveAuction } = useLive(
    auctionNode(slug === ACCEPTED_SLUG ? negotiation?.auction?.id : undefined),
  );
  const wonOffer = (withKnownSale(liveAuction, data?.auction) ?? data?.auction)?.won_offer;

  return {
    isLoading,
    hasFailed,
    /** Nothing when it could not be loaded. */
    facts: negotiation && slug ? { negotiation, userId, isLive, wonOffer } : undefined,
    /** Whether nothing would be heard of the seller's next move. */
    isDeaf,
    acceptedStatusId: data?.acceptedStatusId,
    lookAgain: async () => (await lookAgain()).negotiation,
  };
}
