import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { useState } from 'react';
import { type ImageSourcePropType, Pressable } from 'react-native';
import { auctionProfileEvents } from '../../Analytics/eventParams';
import { QJA_VIEW_PACKAGE_GROUPS } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { MULTI_SELECT_BOTTOM_SHEET } from '../../Constants/Constants';
import { CustomBottomSheet } from '../../Sheets/CustomBottomSheet';
import type { SheetOption } from '../../Sheets/SingleSelectBottomSheet';
import { fieldStyles } from './fieldStyles';
import { FieldTitle } from './FieldTitle';

interface BottomSheetSelectorProps {
  header?: string;
  imgSrc?: ImageSourcePropType;
  options?: readonly SheetOption[];
  selectedValue?: SheetOption[];
  multiSelect?: boolean;
  /** Whether it opens at all. */
  isEditable?: boolean;
  /** False makes the sheet a list to read. */
  valueSelect?: boolean;
  onValueSelected?: (selection: SheetOption[]) => void;
  testID?: string;
}

/** A row that names what is chosen and opens the options in a sheet. */
export function BottomSheetSelector({
  header = '',
  imgSrc,
  options = [],
  selectedValue,
  multiSelect,
  isEditable = false,
  valueSelect,
  onValueSelected,
  testID,
}: BottomSheetSelectorProps) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    if (!options.length) return;
    triggerEvent(QJA_VIEW_PACKAGE_GROUPS, auctionProfileEvents(QJA_VIEW_PACKAGE_GROUPS, 'View Groups'));
    setOpen(true);
  };
  return (
    <>
      <Pressable
        role="button"
        testID={testID}
        disabled={!isEditable}
        style={fieldStyles.field}
        onPress={open}
      >
        <FieldTitle
          img={imgSrc}
          title={capitalizeWords(header.replaceAll('_', ' '))}
          value={selectedValue?.flatMap(({ name }) => name ?? []).join(',')}
          hasArrow={isEditable}
        />
      </Pressable>
      <CustomBottomSheet
        type={MULTI_SELECT_BOTTOM_SHEET}
        open={isOpen}
        onClose={() => setOpen(false)}
        bottomSheetHeader={header}
        bottomSheetListing={options}
        selectedValue={selectedValue}
        multiSelect={multiSelect}
        valueSelect={valueSelect}
        onValueSelected={selection => onValueSelected?.(selection)}
      />
    </>
  );
}
