import { Checkbox } from '#/components/Checkbox';
import { useListingSelectedSelector, useListingSetActive } from '#/features/listings';
import { useIsRentalAgentType } from '#/features/session';
import { generateListingLayout } from '../rowHeights';

interface ListingCheckboxProps {
  index: number;
  listingLayout: number;
}

/** Shows in select mode whether the row is marked. The press belongs to the whole row. */
export function ListingCheckbox({ index, listingLayout }: ListingCheckboxProps) {
  const isSelecting = useListingSetActive();
  const isSelected = useListingSelectedSelector(index);
  const isRentalAgent = useIsRentalAgentType();
  if (!isSelecting) return null;
  return (
    <Checkbox
      isChecked={isSelected}
      pointerEvents="none"
      position="absolute"
      left={isRentalAgent ? 94 : 82}
      bottom={generateListingLayout(listingLayout)}
      borderRadius="$sm"
    />
  );
}
