import { useState } from 'react';
import { IC_NEW_MILEAGE } from '../Assets/Images';
import { DEFAULT_MAX_MILEAGE, DEFAULT_MIN_MILEAGE } from '../Constants/Constants';
import type { Range } from '../Records/FilterField';
import { useTexts } from '../Translations/useTexts';
import { CustomSlider } from '../Widgets/Inputs/CustomSlider';
import type { SheetContentProps } from './SheetContentProps';
import { ValueSheet } from './ValueSheet';

interface MileageBottomSheetProps extends SheetContentProps {
  bottomSheetHeader?: string;
  values?: Range;
  /** Handed back with the range as its `values`. */
  filterObject?: object;
  onConfirmPress: (filter: { values: Range }) => void;
}

export function MileageBottomSheet({
  values = [DEFAULT_MIN_MILEAGE, DEFAULT_MAX_MILEAGE],
  filterObject,
  onConfirmPress,
  ...sheet
}: MileageBottomSheetProps) {
  const t = useTexts();
  const [range, setRange] = useState(values);
  return (
    <ValueSheet {...sheet} onDone={() => onConfirmPress({ ...filterObject, values: range })}>
      <CustomSlider
        title={t('FilterScreen.mileage')}
        imageResource={IC_NEW_MILEAGE}
        minVal={DEFAULT_MIN_MILEAGE}
        maxVal={DEFAULT_MAX_MILEAGE}
        values={range}
        updatedValues={setRange}
      />
    </ValueSheet>
  );
}
