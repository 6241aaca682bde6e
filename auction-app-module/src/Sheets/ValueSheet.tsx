import type { ReactNode } from 'react';
import { MetricsSizes } from '../Theme/sizes';
import { Button } from '../Widgets/Button';
import { BottomSheetHeaderText } from './BottomSheetHeaderText';
import type { SheetContentProps } from './SheetContentProps';

interface ValueSheetProps extends SheetContentProps {
  bottomSheetHeader?: string;
  onDone: () => void;
  children: ReactNode;
}

/** Around the one field of a sheet that asks for a value. */
export function ValueSheet({ onDone, children, ...header }: ValueSheetProps) {
  const finish = () => {
    onDone();
    header.closeBottomSheet();
  };
  return (
    <>
      <BottomSheetHeaderText {...header} />
      {children}
      <Button testID="auction-sheet-confirm" style={{ marginTop: MetricsSizes.extraLarge }} onPress={finish}>
        Done
      </Button>
    </>
  );
}
