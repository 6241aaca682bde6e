import type { ReactNode } from 'react';
import { Box, type SpaceValue } from '#/components/kit';
import type { Listing } from '../listing';

/** The settings in which a listing's card is drawn. */
export interface CardLayout {
  /** No rule under the card. */
  noBorder?: boolean;
  /** Its surroundings keep the distance at the start. */
  isWebListing?: boolean;
  isLeadsModule?: boolean;
  isDetailPage?: boolean;
  /** The compact form: a small picture and the car, nothing else. */
  isOpsPage?: boolean;
}

export interface CardProps extends CardLayout {
  listing: Listing;
  /** Where the rating comes from when the listing brings none. */
  visibilityData?: { rating?: string } | null;
}

interface CardFrameProps extends CardLayout {
  legacyId: number;
  /** Long texts and large ones make it higher. */
  minH?: number;
  pt?: SpaceValue;
  children: ReactNode;
}

export function CardFrame({ legacyId, minH, pt = '$2', children, ...layout }: CardFrameProps) {
  const { noBorder, isLeadsModule, isOpsPage } = layout;
  return (
    <Box
      testID={`listings-ad-card-item-${legacyId}`}
      // A browser draws the frame of the focus below what lies on the pressable row.
      zIndex={-1}
      bg="$singletons50"
      borderBottomWidth={noBorder ? '$0' : '$1'}
      borderColor="$grey100"
      minH={minH}
      pt={pt}
      pb={isLeadsModule && !isOpsPage ? '$6' : '$2'}
      ps={startInset(layout)}
      pe={isOpsPage ? '$0' : '$5'}
    >
      {children}
    </Box>
  );
}

function startInset({ isOpsPage, isLeadsModule, isWebListing }: CardLayout): SpaceValue {
  if (isOpsPage) return '$2';
  if (isLeadsModule) return '$6';
  return isWebListing ? '$0' : '$4';
}
