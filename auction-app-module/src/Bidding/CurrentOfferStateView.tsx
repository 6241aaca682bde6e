import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { CardProps } from './Cards/CardProps';
import { CompletedDetailCard } from './Cards/CompletedDetailCard';
import {
  NegotiationAcceptedCard,
  NegotiationPendingCard,
  NegotiationPendingNotRevisedCard,
  NegotiationRejectedCard,
} from './Cards/negotiationCards';
import { OfferInformation } from './Cards/OfferInformation';
import { SuccessfullyBookedCarCard } from './Cards/SuccessfullyBookedCarCard';
import { UpcomingDetailCard } from './Cards/UpcomingDetailCard';
import { WonCard } from './Cards/WonCard';
import type { OfferState } from './offerState';

const CARDS: Record<OfferState, ComponentType<CardProps>> = {
  upcoming: UpcomingDetailCard,
  live: OfferInformation,
  completed: CompletedDetailCard,
  won: WonCard,
  booked: SuccessfullyBookedCarCard,
  'negotiation-opened': NegotiationPendingNotRevisedCard,
  'negotiation-revised': NegotiationPendingCard,
  'negotiation-accepted': NegotiationAcceptedCard,
  'negotiation-rejected': NegotiationRejectedCard,
};

/** The one card that tells a bidder how an auction stands for them. */
export function CurrentOfferStateView({ live, stickyView }: CardProps) {
  if (!live.offerState) return null;
  const Card = CARDS[live.offerState];
  return (
    <View testID={`${stickyView ? 'sticky' : 'offer'}-card-${live.offerState}`}>
      <Card live={live} stickyView={stickyView} />
      <ShieldAfterChange of={`${live.offerState} ${live.activeBidData !== undefined}`} />
    </View>
  );
}
