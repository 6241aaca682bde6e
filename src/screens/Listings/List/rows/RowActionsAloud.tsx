import type { ReactNode } from 'react';
import type { AccessibilityProps } from 'react-native';
import { translate } from '#/core/texts';
import { type Listing, useListingByIndexSelector } from '#/features/listings';
import { useIsRentalAgentType } from '#/features/session';
import { useRowActions } from './useRowActions';

type Offered = Pick<AccessibilityProps, 'accessibilityActions' | 'onAccessibilityAction'>;

interface RowActionsAloudProps {
  index: number;
  /** What a long press does. */
  select: () => void;
  children: (actions: Offered) => ReactNode;
}

/** Offers a screen reader what a swipe uncovers and a long press begins: it takes these gestures for itself. */
export function RowActionsAloud({ index, ...row }: RowActionsAloudProps) {
  const listing = useListingByIndexSelector(index);
  return listing ? <Actions listing={listing} index={index} {...row} /> : null;
}

function Actions({ listing, index, select, children }: RowActionsAloudProps & { listing: Listing }) {
  const { pausing, editing } = useRowActions(listing, index);
  const isRental = useIsRentalAgentType();
  const actions = [...editing, ...(isRental ? [] : pausing)].filter(({ isAllowed }) => isAllowed);
  const all = [{ name: 'select', run: select } as const, ...actions];
  return children({
    accessibilityActions: all.map(({ name }) => ({ name: idOf(name), label: translate(name) })),
    onAccessibilityAction: ({ nativeEvent }) =>
      all.find(({ name }) => idOf(name) === nativeEvent.actionName)?.run(),
  });
}

/** Phones take some plain words for gestures of their own: an action called "activate" is the double tap that opens the car. */
const idOf = (name: string) => `${name}-listing`;
