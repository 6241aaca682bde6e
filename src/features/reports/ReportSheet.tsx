import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { SheetOrModal } from '#/components/SheetOrModal';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';

interface ReportSheetProps {
  open: boolean;
  setOpen: (open: boolean) => void;
  /** Draws the form, anew at each opening. */
  children: (form: { onClose: () => void; isModalView: boolean }) => ReactNode;
}

/** Holds the form of a report. */
export function ReportSheet({ open, setOpen, children }: ReportSheetProps) {
  const isLarge = useIsLargeLayout();

  const onClose = () => {
    Keyboard.dismiss();
    setOpen(false);
  };

  return (
    <SheetOrModal
      open={open}
      onClose={onClose}
      title={translate('generate_report_heading')}
      modalWidth={510}
      isTitleCentred
    >
      {children({ onClose, isModalView: isLarge })}
    </SheetOrModal>
  );
}
