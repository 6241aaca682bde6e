import { useState } from 'react';
import { Colors } from '../Theme/Colors';
import { BoxInput } from '../Widgets/Inputs/BoxInput';
import type { SheetContentProps } from './SheetContentProps';
import { ValueSheet } from './ValueSheet';

interface InputBottomSheetProps extends SheetContentProps {
  bottomSheetHeader?: string;
  selectedValue?: string;
  /** Handed back with the text as its `selectedValue`. */
  filterObject?: object;
  onConfirmPress: (filter: { selectedValue: string }) => void;
}

/** Asks for a reference number. */
export function InputBottomSheet({
  selectedValue = '',
  filterObject,
  onConfirmPress,
  ...sheet
}: InputBottomSheetProps) {
  const [text, setText] = useState(selectedValue);
  return (
    <ValueSheet {...sheet} onDone={() => onConfirmPress({ ...filterObject, selectedValue: text })}>
      <BoxInput
        placeholder="Enter Ref #"
        inputMode="numeric"
        inFocusColor={Colors.primary}
        value={text}
        onChangeText={setText}
      />
    </ValueSheet>
  );
}
