import { type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay, OverlayContext } from './Overlay';
import { SLIDE_DURATION, useSheetSlide } from './useSheetSlide';

/** What stays free above the highest sheet. */
const MARGIN = 24;

interface PanelProps {
  /** The upper part, by which a finger drags the sheet away. */
  handle: ReactNode;
  handleStyle?: StyleProp<ViewStyle>;
  backdropColor: string;
  style?: StyleProp<ViewStyle>;
  /** False for owners that follow the keyboard themselves. */
  avoidsKeyboard?: boolean;
  /** False while it must stay: dragging, a press beside it and the ways back do nothing then. */
  isDismissible?: boolean;
  /** False keeps only the finger from dragging it away. */
  isDraggable?: boolean;
  /** For what neither scrolls nor slides: a finger drags the sheet away from anywhere but its controls. */
  isDraggableAnywhere?: boolean;
  children?: ReactNode;
}

export interface SlidingSheetProps extends PanelProps {
  open: boolean;
  /** Its name for screen readers, unless a title inside gives it. */
  label?: string;
  /** The user wants it gone and it has slid out; the owner answers by clearing `open`, or it comes back. */
  onClose: () => void;
}

/** A sheet that slides up from the lower edge, without a look of its own. It never closes itself. */
export function SlidingSheet({ open, label, onClose, isDismissible = true, ...panel }: SlidingSheetProps) {
  const [isDismissed, setDismissed] = useState(false);
  const report = useEffectEvent(() => {
    setDismissed(false);
    // Its buttons can still be hit on the way out. If one has started what it must stay for, it comes back.
    if (open && isDismissible) onClose();
  });

  // Owners that draw the sheet only while it is open would cut its way out short if they heard of it earlier.
  useEffect(() => {
    if (!isDismissed) return;
    const timer = setTimeout(report, SLIDE_DURATION);
    return () => clearTimeout(timer);
  }, [isDismissed]);

  return (
    <Overlay
      isOpen={open && !isDismissed}
      label={label}
      onClose={() => setDismissed(isDismissible)}
      leaving={SLIDE_DURATION}
    >
      <Panel isDismissible={isDismissible} {...panel} />
    </Overlay>
  );
}

function Panel({
  handle,
  handleStyle,
  backdropColor,
  style,
  avoidsKeyboard = true,
  isDismissible,
  isDraggable = true,
  isDraggableAnywhere,
  children,
}: PanelProps) {
  const { pressBeside } = use(OverlayContext);
  const insets = useSafeAreaInsets();
  const { drag, dragBesideControls, slide, dim, onLayout } = useSheetSlide(isDismissible && isDraggable);

  return (
    <KeyboardAvoidingView
      testID="bottomsheet"
      style={[styles.frame, { paddingTop: insets.top + MARGIN }]}
      behavior="padding"
      enabled={avoidsKeyboard}
    >
      <Animated.View
        aria-hidden
        testID="overlay-backdrop"
        style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, dim]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={pressBeside}
      />
      <Animated.View accessibilityViewIsModal onLayout={onLayout} style={[styles.sheet, style, slide]}>
        <GestureDetector gesture={drag}>
          <View style={handleStyle}>{handle}</View>
        </GestureDetector>
        {isDraggableAnywhere ? (
          <View style={styles.loose} {...dragBesideControls}>
            {children}
          </View>
        ) : (
          children
        )}
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  // It takes what the keyboard leaves.
  sheet: { flexShrink: 1, width: '100%', maxWidth: 640, overflow: 'hidden' },
  // Browsers would scroll, or select its texts.
  loose: { flexShrink: 1, userSelect: 'none', touchAction: 'none' } as ViewStyle,
});
