import { useState } from 'react';
import { IC_NEW_MILEAGE } from '../Assets/Images';
import { DEFAULT_MAX_MILEAGE, DEFAULT_MIN_MILEAGE } from '../Constants/Constants';
import type { Range } from '../Records/FilterField';
import { translate } from '../Translations/translate';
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
  const [range, setRange] = useState(values);
  // On a phone a tap on "Done" leaves no field, so a number may still be in the typing.
  const [typed, setTyped] = useState<Range>();
  return (
    <ValueSheet {...sheet} onDone={() => onConfirmPress({ ...filterObject, values: typed ?? range })}>
      <CustomSlider
        title={translate('FilterScreen.mileage')}
        imageResource={IC_NEW_MILEAGE}
        minVal={DEFAULT_MIN_MILEAGE}
        maxVal={DEFAULT_MAX_MILEAGE}
        values={range}
        updatedValues={next => {
          setRange(next);
          setTyped(undefined);
        }}
        onTyping={setTyped}
      />
    </ValueSheet>
  );
}
