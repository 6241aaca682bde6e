import { Checkbox } from '#/components/Checkbox';
import { useIsLargeLayout } from '#/core/windowSize';
import { useIsRentalAgentType } from '#/features/session';
import { generateListingLayout } from '../rowHeights';

const SIZE = 18;

interface ListingCheckboxProps {
  isSelected: boolean;
  listingLayout: number;
}

/** Shows whether the row is marked. The press belongs to the whole row. */
export function ListingCheckbox({ isSelected, listingLayout }: ListingCheckboxProps) {
  const isRentalAgent = useIsRentalAgentType();
  const isLarge = useIsLargeLayout();

  // In the photo's lower corner, which is as far from the row's top however high the row becomes. Wide windows have
  // larger photos of cars for sale.
  const place =
    isLarge && !isRentalAgent
      ? { left: 134, top: 89 }
      : { left: isRentalAgent ? 94 : 82, top: listingLayout - generateListingLayout(listingLayout) - SIZE };
  return (
    <Checkbox
      isChecked={isSelected}
      pointerEvents="none"
      // The row's button says whether it is marked, and holds no control of its own: phones hide it, a browser shuts it off.
      aria-hidden
      {...{ inert: true }}
      position="absolute"
      {...place}
      borderRadius="$sm"
    />
  );
}
