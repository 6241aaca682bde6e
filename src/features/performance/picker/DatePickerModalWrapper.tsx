import { useSheetSlide } from '@sellvane/platform/overlay/useSheetSlide';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, ModalBackdrop } from '#/components/kit';
import { useWindowSizes } from '#/core/windowSize';

/** Up to this width of the window the picker covers all of it. */
const WIDEST_PAGE = 650;

interface DatePickerModalWrapperProps {
  /** Its parts stand side by side. */
  isRow: boolean;
  children: ReactNode;
}

/** The picker's white box over the dimmed screen. */
export function DatePickerModalWrapper({ isRow, children }: DatePickerModalWrapperProps) {
  const { width, isLarge } = useWindowSizes();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const { slide, dim, onLayout } = useSheetSlide(false);
  const isBox = width > WIDEST_PAGE;
  return (
    <View style={StyleSheet.absoluteFill} onLayout={onLayout}>
      <ModalBackdrop />
      {/* As a style, browsers would not know this value on an animated view. */}
      <Animated.View pointerEvents="box-none" style={[styles.centre, isLarge ? dim : slide]}>
        <Box
          accessibilityViewIsModal
          flex={1}
          flexDirection={isRow ? 'row' : 'column'}
          w="$full"
          overflow="hidden"
          bg="$singletons50"
          {...(isBox ? box : { pt: top, pr: right, pb: bottom, pl: left })}
        >
          {children}
        </Box>
      </Animated.View>
    </View>
  );
}

const box = { maxWidth: 600, maxHeight: 700, borderRadius: 10 };

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
