/*
 * Picks a sheet's content by its `type` and shows it in a sliding frame shared by the sheets, with
 * the same backdrop, handle and padding. The inputs beyond `type`, `open` and `onClose` go on to
 * the content, which gets `onClose` as its `closeBottomSheet`.
 */
import { SlidingSheet } from '@sellvane/platform/overlay/SlidingSheet';
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as types from '../Constants/Constants';
import { MAX_CONTENT_WIDTH } from '../Helpers/window';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import type { SheetContentProps } from './SheetContentProps';
import { heldByHandle, sheetContents } from './sheetContents';

type Contents = typeof sheetContents;

/**
 * Ties the inputs to the type: a caller must pass the props of the chosen content, except those of
 * `SheetContentProps`, which the frame supplies.
 */
type CustomBottomSheetProps<Type extends keyof Contents> = {
  type: Type;
  open: boolean;
  /** The user or the content wants it gone; the opener clears `open`. */
  onClose: () => void;
} & Omit<ComponentProps<Contents[Type]>, keyof SheetContentProps>;

/** Every sheet of the auctions. Its content exists only while it is shown, so each opening starts afresh. */
export function CustomBottomSheet<Type extends keyof Contents>({
  type,
  open,
  onClose,
  ...inputs
}: CustomBottomSheetProps<Type>) {
  const { bottom } = useSafeAreaInsets();
  // The compiler cannot match a generic `type` with its `inputs` here, so the cast drops that
  // check; callers are still held to it by the props above.
  const Content = sheetContents[type] as ComponentType<SheetContentProps>;
  // Contents listed in `heldByHandle` move by the handle alone, which leaves drags inside them to
  // the content. The bottom inset adds to the padding, so the last button stays above the system's
  // area.
  return (
    <SlidingSheet
      open={open}
      onClose={onClose}
      isDraggable={(type as string) !== types.PREFERENCE_BOTTOM_SHEET}
      isDraggableAnywhere={!heldByHandle.includes(type)}
      handle={<View style={styles.grip} />}
      handleStyle={styles.handle}
      backdropColor="rgba(0,0,0,0.4)"
      style={[styles.sheet, { paddingBottom: bottom + MetricsSizes.extraLarge }]}
    >
      {/* While it slides out, a second tap must not choose again. */}
      <View style={[styles.content, !open && styles.leaving]}>
        <Content {...inputs} closeBottomSheet={onClose} />
      </View>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    maxWidth: MAX_CONTENT_WIDTH,
    backgroundColor: Colors.white,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  handle: { height: 24, alignItems: 'center', justifyContent: 'center' },
  grip: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.lightGrey },
  content: { flexShrink: 1, paddingHorizontal: MetricsSizes.large },
  leaving: { pointerEvents: 'none' },
});
