import { type ReactNode, use } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps, OverlayContext, ScrollView, tokens, useRise } from '#/components/kit';
import { Header, type HeaderProps } from './Header';

export interface SheetProps extends HeaderProps {
  /** Shown unless it is false. */
  showHeader?: boolean;
  /** The content scrolls inside the sheet. */
  isScrollView?: boolean;
  /** Top padding of the content, as a step of the kit's space. */
  containerPt?: 0 | 2 | 3;
  contentProps?: BoxProps;
  minH?: `${number}%`;
  /** Distance from the lower edge, for owners that follow the keyboard themselves. */
  bottom?: number;
  children?: ReactNode;
}

export function Sheet({
  showHeader = true,
  isScrollView,
  containerPt = 3,
  contentProps,
  minH,
  bottom,
  children,
  ...header
}: SheetProps) {
  const { pressBeside } = use(OverlayContext);
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { drag, slide, dim, onLayout } = useRise();

  const content = (
    <Box
      flexShrink={1}
      px="$4"
      pt={`$${containerPt}`}
      pb={Math.max(insets.bottom, tokens.space[4])}
      {...contentProps}
    >
      {children}
    </Box>
  );

  return (
    <KeyboardAvoidingView
      testID="bottomsheet"
      style={styles.frame}
      behavior="padding"
      enabled={bottom === undefined}
    >
      <Animated.View
        aria-hidden
        testID="overlay-backdrop"
        style={[styles.dim, dim]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={pressBeside}
      />
      <Animated.View
        accessibilityViewIsModal
        onLayout={onLayout}
        style={[
          styles.sheet,
          { minHeight: minH, maxHeight: window.height - insets.top - 24, marginBottom: bottom },
          slide,
        ]}
      >
        <GestureDetector gesture={drag}>
          <View style={showHeader ? undefined : styles.handleOnly}>
            <View style={styles.handle} />
            {showHeader ? <Header {...header} /> : null}
          </View>
        </GestureDetector>
        {isScrollView ? (
          <ScrollView flexGrow={0} flexShrink={1} keyboardShouldPersistTaps="handled">
            {content}
          </ScrollView>
        ) : (
          content
        )}
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: tokens.colors.singletonsCustomActionSheetOverlay },
  sheet: {
    width: '100%',
    maxWidth: 640,
    overflow: 'hidden',
    backgroundColor: tokens.colors.singletons50,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 8,
    borderRadius: 2,
    backgroundColor: tokens.colors.grey200,
  },
  // Without a header the handle lies over the upper edge of the content.
  handleOnly: { position: 'absolute', top: 0, left: 0, right: 0, height: 32, zIndex: 1 },
});
