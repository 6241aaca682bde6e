/*
 * Provides the parts of a sheet of choices, which the caller nests inside Actionsheet. That
 * component hands opening, closing and the label to the platform's overlay and styles a frame
 * around the children. The other parts are made once as the module loads, which keeps their
 * identity stable between renders; made during a render, they would remount each time.
 */
import { FlatList, ScrollView, SectionList, VirtualizedList } from '@sellvane/platform/lists/scrollers';
import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { SLIDE_DURATION } from '@sellvane/platform/overlay/useSheetSlide';
import { Text as PlainText, View as PlainView } from 'react-native';
import { backdrop } from './backdrop';
import { iconPart } from './glyph';
import type { StyledFlatList, StyledSectionList, StyledVirtualizedList } from './lists';
import * as records from './records';
import { Handle, slidingPart } from './slidingPart';
import { type Styled, styled } from './styled';
import { styledPressable } from './styledPressable';

const Frame = styled(PlainView, [records.Actionsheet]);

export interface ActionsheetProps extends Styled<typeof PlainView> {
  /**
   * The sheet keeps no state of its own, so the caller opens and closes it through this.
   */
  isOpen?: boolean;
  /**
   * Has to lead the caller to set isOpen to false, as nothing here does that.
   */
  onClose?: () => void;
  /** Whether a press beside the content closes it, as it does by itself. */
  closeOnOverlayClick?: boolean;
}

/** Choices on a sheet that rises from the lower edge. */
export function Actionsheet({
  isOpen = false,
  onClose,
  closeOnOverlayClick,
  accessibilityLabel,
  ...frame
}: ActionsheetProps) {
  // The label is taken out of the frame's props and names the overlay instead. Passing the slide's
  // own duration as the leaving time keeps the two equal if the slide changes.
  return (
    <Overlay
      isOpen={isOpen}
      label={accessibilityLabel}
      onClose={onClose}
      closesBeside={closeOnOverlayClick}
      leaving={SLIDE_DURATION}
    >
      <Frame {...frame} />
    </Overlay>
  );
}

/**
 * The same record goes to both backdrop and styled, so change them together.
 */
export const ActionsheetBackdrop = styled(backdrop(records.ActionsheetBackdrop), [
  records.ActionsheetBackdrop,
]);
export const ActionsheetContent = styled(slidingPart('90%'), [records.ActionsheetContent], { isWhole: true });
export const ActionsheetIndicatorWrapper = styled(Handle, [records.ActionsheetIndicatorWrapper]);
export const ActionsheetDragIndicator = styled(PlainView, [records.ActionsheetDragIndicator]);

/** The rows of a list of choices. */
export const ActionsheetItem = styledPressable(
  [records.ActionsheetItem],
  { isWhole: true },
  { role: 'button' },
);
export const ActionsheetItemText = styled(PlainText, [records.Text, records.ActionsheetItemText], {
  part: '_text',
});
export const ActionsheetIcon = iconPart(records.ActionsheetIcon, { part: '_icon' });

/**
 * The part name speaks of a background although this is a text, so look for that key when styling
 * it.
 */
export const ActionsheetSectionHeaderText = styled(
  PlainText,
  [records.Text, records.ActionsheetSectionHeaderText],
  { part: '_sectionHeaderBackground' },
);
/**
 * The scrollers come from the platform's list module, not from react-native. The casts on the
 * lists below change their types and nothing at run time.
 */
export const ActionsheetScrollView = styled(ScrollView, [records.ActionsheetScrollView]);
/** @public */
export const ActionsheetFlatList = styled(FlatList, [records.ActionsheetFlatList]) as StyledFlatList;
/** @public */
export const ActionsheetSectionList = styled(SectionList, [
  records.ActionsheetSectionList,
]) as StyledSectionList;
/** @public */
export const ActionsheetVirtualizedList = styled(VirtualizedList, [
  records.ActionsheetVirtualizedList,
]) as StyledVirtualizedList;
